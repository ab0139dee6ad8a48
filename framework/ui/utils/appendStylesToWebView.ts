/** `styles` is either bare rules or whole `<style>` elements. */
export function appendStylesToWebView(html: string, styles: string | null | undefined): string {
  if (!styles) return html;
  const element = /^\s*<style/i.test(styles) ? styles : `<style>${styles}</style>`;
  const headEnd = html.search(/<\/head>/i);
  return headEnd < 0 ? html + element : html.slice(0, headEnd) + element + html.slice(headEnd);
}
