/*
 * Builds the content blocks that CMS pages are assembled from, each a plain object whose type and
 * parent_type tell the layouts apart. Text passes through field, which gives it the list-of-values
 * shape. Callers supply words already in the right language, since nothing here sees an audience
 * except the CmsPage signature.
 */
import type { AdvancedPage, CmsBlock } from '@framework/services/api/content.types';

import type { Audience } from './audience.ts';

const field = (value: string) => [{ value }];

/**
 * Links are optional: without them field_links is an empty list. Paths come without a leading
 * slash, so lingerie/bras becomes internal:/lingerie/bras.
 */
export const heroOf = (
  picture: string,
  title: string,
  subtitle: string,
  ...links: [title: string, path: string][]
): CmsBlock => ({
  type: 'slider',
  items: [
    {
      type: 'image_title_subtitle_link',
      field_banner: [{ url: picture, width: '1200', height: '800' }],
      field_title: field(title),
      field_sub_title: field(subtitle),
      field_links: links.map(([label, path]) => ({ title: label, uri: `internal:/${path}` })),
    },
  ],
});

export const action = (
  title: string,
  description: string,
  label: string,
  path: string,
): CmsBlock => ({
  type: 'image_title_subtitle',
  parent_type: '1_row_2_col',
  field_title: field(title),
  field_description: field(`<p>${description}</p>`),
  field_button_link: [{ title: label, deeplink: `/rest/v1/deeplink?url=${path}` }],
});

export const point = (picture: string, title: string, description: string): CmsBlock => ({
  type: 'image_title_subtitle',
  parent_type: 'multiple_row_multiple_col',
  field_banner: [{ url: picture, width: '600', height: '600' }],
  field_title: field(title),
  field_sub_title: field(description),
});

export const question = (heading: string, answer: string): CmsBlock => ({
  type: 'title_textarea',
  parent_type: 'accordion_paragraph',
  field_html_heading: field(heading),
  field_body: field(`<p>${answer}</p>`),
});

/**
 * The text lands inside one paragraph element unescaped, so inline markup in it is kept.
 */
export const paragraph = (html: string): CmsBlock => ({
  type: 'title_textarea',
  parent_type: '1_row_1_col',
  field_body: field(`<p>${html}</p>`),
});

export const heading = (value: string): CmsBlock => ({ type: 'block', value });

/**
 * To set place, pass title too, even if empty, as the arguments are positional.
 */
export const promo = (campaign: string, title = '', place = 'mobile_app_v3'): CmsBlock => ({
  type: 'promo_block',
  field_promo_block_visible_on: field(place),
  field_promo_block_seo_title: field(campaign),
  field_promo_block_seo_text: field(title),
});

export type CmsPage = (audience: Audience) => AdvancedPage;
