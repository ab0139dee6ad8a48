export interface SearchQueryItem {
  /** Recent searches are told apart by it: the query, joined to its category if it has one. */
  id: string;
  query: string;
  /** A category path, such as "Lingerie > Bras". */
  category?: string;
}

export interface SuggestedResult {
  query: string;
  /** Category paths. */
  facets: string[];
}

export interface SuggestionCategory {
  category: string;
  superCategoryImageURL: string;
  originalCategory: string;
}

export interface SuggestionRow {
  id: string;
  title: string;
  l1Categories: SuggestionCategory[];
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    productSearch: { clearInput?: boolean } | undefined;
  }
}
