/*
 * Turns one content paragraph into a small tagged object, whose kind tells which fields it has.
 * readParagraph first tries the types that speak for themselves, then those whose meaning depends
 * on the parent layout, and gives undefined for the rest. Field values arrive as lists, of which
 * the first entry is read. Headings mostly pass through plainText, while longer bodies keep their
 * markup.
 */
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { CmsBlock } from '@framework/services/api/content.types';

import { plainText } from './html';
import { decodeAddress } from './mediaUrls';

export interface MainInfoParagraph {
  title?: string;
  subtitle?: string;
  image?: string;
  aspectRatio?: number;
  /**
   * Links without a title are left out, so the list can be empty but is never missing.
   */
  actions: readonly { uri?: string; title: string }[];
}

export interface ActionParagraph {
  title?: string;
  subtitle?: string;
  name?: string;
  deeplink?: string;
}

export interface TitledParagraph {
  title?: string;
  description?: string;
  icon?: string;
}

export type Paragraph =
  | ({ kind: 'mainInfo' } & MainInfoParagraph)
  | ({ kind: 'action' } & ActionParagraph)
  | ({ kind: 'description' | 'accordion' } & TitledParagraph)
  | { kind: 'textArea'; content?: string }
  | { kind: 'sectionTitle'; title: string };

/**
 * An absent field and an empty list both give undefined.
 */
const text = (field: CmsBlock['field_title']) => field?.[0]?.value;
const heading = (field: CmsBlock['field_title']) => plainText(text(field));

function readSlide(slide: CmsBlock): Paragraph {
  const banner = slide.field_banner?.[0];
  // A missing size gives NaN and a height of 0 gives Infinity or NaN. The check below turns these
  // into undefined, so a ratio that is passed on is positive and finite, such as 800 / 400 = 2.
  const aspectRatio = Number(banner?.width) / Number(banner?.height);
  return {
    kind: 'mainInfo',
    title: heading(slide.field_title),
    subtitle: heading(slide.field_sub_title),
    image: banner?.url && decodeAddress(banner.url),
    aspectRatio: aspectRatio > 0 && Number.isFinite(aspectRatio) ? aspectRatio : undefined,
    actions: (slide.field_links ?? []).flatMap(({ uri, title }) => (title ? { uri, title } : [])),
  };
}

/** What an editor's paragraph is drawn as depends on its type and on the layout that holds it. */
export function readParagraph(data: CmsBlock): Paragraph | undefined {
  // A block reference holds its target under the key 0, hence the numeric name in the
  // destructuring.
  const { type, 0: reference } = data;

  if (type === 'slider' && data.items?.[0]) return readSlide(data.items[0]);
  // The type check lets an empty string through, which gives a section title with an empty text.
  if (type === 'block' && typeof data.value === 'string')
    return { kind: 'sectionTitle', title: decodeHTMLEntities(data.value) };
  if (type === 'body' && data.item) return { kind: 'textArea', content: data.item };
  if (type === 'block_reference' && reference) {
    return {
      kind: 'action',
      title: plainText(reference.block_title),
      subtitle: reference.block_description,
      name: reference.button_value,
      deeplink: reference.id && `internal:/${reference.id}`,
    };
  }

  // Type and layout are joined into one key, because the same type is drawn differently in
  // different layouts. Without a parent_type the key ends in "undefined" and falls to the default.
  switch (`${type} in ${data.parent_type}`) {
    case 'image_title_subtitle in 1_row_2_col': {
      // Just the first button counts. Its link "/rest/v1/deeplink?url=magazine/a" becomes
      // "internal:/magazine/a"; a link without that prefix stays as it is.
      const button = data.field_button_link?.[0];
      return {
        kind: 'action',
        title: heading(data.field_title),
        subtitle: text(data.field_description),
        name: button?.title,
        deeplink: button?.deeplink?.replace('/rest/v1/deeplink?url=', 'internal:/'),
      };
    }
    case 'image_title_subtitle in multiple_row_multiple_col':
      return {
        kind: 'description',
        title: heading(data.field_title),
        description: text(data.field_sub_title),
        icon: data.field_banner?.[0]?.url,
      };
    case 'title_textarea in accordion_paragraph':
      return {
        kind: 'accordion',
        title: text(data.field_html_heading),
        description: text(data.field_body),
      };
    case 'title_textarea in 1_row_1_col':
      return { kind: 'textArea', content: text(data.field_body) };
    default:
      return undefined;
  }
}
