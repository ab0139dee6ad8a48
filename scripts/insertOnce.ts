/** Puts a line before the one that matches, in a generated project's file. */
export function insertOnce(contents: string, anchor: RegExp, line: string) {
  if (contents.includes(line)) return contents;
  if (!anchor.test(contents)) throw new Error(`No place found for "${line}"`);
  return contents.replace(anchor, (match) => `${line}\n${match}`);
}
