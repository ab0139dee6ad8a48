import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { MagazineParagraph } from '@framework/services/api/content.types';
import { injectConstantsService } from '@framework/services/inject';

/**
 * Headings come with escaped signs, such as "&amp;", but are drawn as native texts. The content back end can
 * send an empty heading as an empty list.
 */
export const plainText = (text?: string) => text && decodeHTMLEntities(String(text));

const JQUERY_DIGEST = 'sha256-BbhdlvQf/xTY9gja0Dq3HiwQF8LaCRTXxZKRutelT44=';

/** Scripts stay as they came: on one line, a comment or a missing semicolon would break them. */
export const collapseWhiteSpace = (markup: string) =>
  markup.replace(
    /(<script\b[\s\S]*?(?:<\/script\s*>|$))|\s+/gi,
    (_, script?: string) => script ?? ' ',
  );

/** A whole document around a page's markup and its script, which may count on jQuery. */
export const defaultHtmlFormatter = (html: string, js = '') =>
  collapseWhiteSpace(`<html>
    <head>
      <script src="${injectConstantsService().jQueryUrl}" integrity="${JQUERY_DIGEST}" crossorigin="anonymous"></script>
      <script>${js.replace(/<\/script/gi, '<\\/script')}</script>
      <style>img { max-width: 100%; }</style>
    </head>
    <body>${html}</body>
  </html>`);

function paragraphHtml({ type, image, body }: MagazineParagraph) {
  if (type === 'title_textarea' && body) return decodeHTMLEntities(body);
  if (type !== 'image_title_subtitle' || !image?.url) return '';
  return `<img src="${image.url.replaceAll('"', '%22')}" width="${image.width ?? ''}" height="${image.height ?? ''}" />`;
}

export const articleHtml = (paragraphs?: MagazineParagraph[]) =>
  (paragraphs || []).map(paragraphHtml).join('');
