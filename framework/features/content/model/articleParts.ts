import { Parser } from 'htmlparser2';

export interface TextRun {
  text: string;
  isBold: boolean;
  isItalic: boolean;
  href?: string;
}

export type ArticlePart =
  | { kind: 'paragraph' | 'heading'; runs: TextRun[] }
  | { kind: 'image'; uri: string; aspectRatio?: number; alt?: string };

const HEADING = /^h[1-6]$/;
const BLOCK = /^(p|div|section|blockquote|figure|figcaption|ul|ol|li|tr|t[dh]|h[1-6])$/;

/** Flattens an article's HTML, whose entities are decoded already, into paragraphs and pictures. */
export function parseArticle(html: string): ArticlePart[] {
  const parts: ArticlePart[] = [];
  const open: { tag: string; href?: string; itemCount: number }[] = [];
  let runs: TextRun[] = [];
  let marker = '';

  const inside = (pattern: RegExp) => open.findLast(({ tag }) => pattern.test(tag));

  function write(text: string) {
    if (runs.length === 0 && marker) runs.push({ text: marker, isBold: false, isItalic: false });
    marker = '';
    runs.push({
      text,
      isBold: !!inside(/^(b|strong)$/),
      isItalic: !!inside(/^(i|em)$/),
      href: inside(/^a$/)?.href,
    });
  }

  function endParagraph() {
    if (runs.some(({ text }) => text.trim()))
      parts.push({ kind: inside(HEADING) ? 'heading' : 'paragraph', runs });
    runs = [];
  }

  new Parser(
    {
      onopentag(tag, { href, src, width, height, alt }) {
        if (BLOCK.test(tag) || tag === 'img') endParagraph();
        if (tag === 'br') write('\n');
        if (tag === 'li') {
          const list = inside(/^[ou]l$/);
          marker = list?.tag === 'ol' ? `${++list.itemCount}. ` : '• ';
        }
        if (tag === 'img' && src) {
          const ratio = Number(width) / Number(height);
          const aspectRatio = ratio > 0 && Number.isFinite(ratio) ? ratio : undefined;
          parts.push({ kind: 'image', uri: src, aspectRatio, alt });
        }
        // An anchor leads to a place in the article itself, which the native views don't have.
        open.push({ tag, href: href?.startsWith('#') ? undefined : href, itemCount: 0 });
      },
      ontext(source) {
        const text = source.replace(/[ \t\r\n]+/g, ' ');
        const shown = /(^|\s)$/.test(runs.at(-1)?.text ?? '') ? text.trimStart() : text;
        if (shown && !inside(/^(script|style)$/)) write(shown);
      },
      onclosetag(tag) {
        if (BLOCK.test(tag)) endParagraph();
        open.pop();
      },
      onend: endParagraph,
    },
    { decodeEntities: false },
  ).end(html);

  return parts;
}
