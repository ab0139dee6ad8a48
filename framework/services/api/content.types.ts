export interface AdvancedPage {
  name: string;
  path?: string;
  blocks: unknown[];
}

export interface MagazineBlock {
  title: string;
  view_more_link_text: string;
  items: unknown[];
}

export interface MagazineTeasers {
  type: string;
  view_title: string;
  items: unknown[];
  total_view_count: number;
  current_page_count: number;
}
