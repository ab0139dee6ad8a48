const isData = (value: unknown): value is Record<string, unknown> =>
  /^\[object (Object|Array)\]$/.test(Object.prototype.toString.call(value));

/**
 * For plain data. A field that is undefined counts as absent. What hides its contents, such as a set or
 * a date, equals only itself.
 */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isData(a) || !isData(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  return Object.keys({ ...a, ...b }).every((key) => isDeepEqual(a[key], b[key]));
}
