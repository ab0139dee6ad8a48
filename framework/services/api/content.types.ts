/** The content back end wraps even a single value in a list. */
type CmsText = { value: string }[];

export interface CmsReferencedBlock {
  id?: string;
  block_title?: string;
  block_description?: string;
  button_value?: string;
}

/** A paragraph or a promo block of a page. Its `type` tells which of the fields it has. */
export interface CmsBlock {
  type: string;
  /** The layout that holds the paragraph. */
  parent_type?: string;
  /** A slider's entries. */
  items?: CmsBlock[];
  /** What a "block_reference" refers to. */
  0?: CmsReferencedBlock;
  /** The text of a "block". */
  value?: string;
  /** The HTML of a "body". */
  item?: string;
  body?: CmsText;
  field_title?: CmsText;
  field_sub_title?: CmsText;
  field_description?: CmsText;
  field_html_heading?: CmsText;
  field_body?: CmsText;
  field_banner?: { url: string; width?: string; height?: string }[];
  field_links?: { uri?: string; title?: string }[];
  field_button_link?: { title?: string; deeplink?: string }[];
  field_promo_block_visible_on?: CmsText;
  /** The name of the campaign that fills a promo block. */
  field_promo_block_seo_title?: CmsText;
  field_promo_block_seo_text?: CmsText;
}

export interface AdvancedPage {
  name?: string;
  path?: string;
  blocks?: CmsBlock[];
}

export interface SimplePageContent {
  name?: string;
  html?: string;
  css?: string;
  js?: string;
}

export interface MagazineTeaser {
  url: string;
  deeplink?: string;
  date?: string;
  title?: string;
  slogan?: string;
  image?: { url: string };
  magazine_category?: { name?: string };
  node_more_link_text?: string;
}

export interface MagazineBlock {
  title?: string;
  view_more_link_text?: string;
  items?: MagazineTeaser[];
}

export interface MagazineTeasers {
  type: string;
  view_title?: string;
  items?: MagazineTeaser[];
  total_view_count: number;
  current_page_count?: number;
}

interface MagazinePicture {
  url: string;
  width?: number;
  height?: number;
}

export interface MagazineParagraph {
  type: string;
  image?: MagazinePicture;
  /** HTML whose entities are still encoded. */
  body?: string;
}

export interface MagazineArticle {
  id: number;
  name?: string;
  slogan?: string;
  date?: string;
  image?: MagazinePicture[];
  magazine_category?: { name?: string };
  magazine_paragraphs?: MagazineParagraph[];
}
