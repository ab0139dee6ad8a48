const PERSONAL: [pattern: RegExp, mask: string][] = [
  // An address's query: e-mails, places, codes and the tokens that open a cart.
  [/([?&][^=?&#\s"']+=)[^&#\s"']+/g, '$1***'],
  // The numbers in its path: mobiles, cards and orders.
  [/\/[^/?#\s"']*\d{6}[^/?#\s"']*/g, '/***'],
  [/(?<![\w.+%-])[\w.+%-]+(?:@|%40)[\w-]+(?:\.[\w-]+)*\.[a-z]{2,}/gi, '***'],
  [/\+\d{7,}/g, '***'],
];

/** A copy of texts, lists and records in which nothing tells who the shopper is. */
export function withoutPersonalData<Value>(value: Value): Value;
export function withoutPersonalData(value: unknown): unknown {
  if (typeof value === 'string')
    return PERSONAL.reduce((text, [pattern, mask]) => text.replace(pattern, mask), value);
  if (Array.isArray(value)) return value.map(withoutPersonalData);
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, withoutPersonalData(field)]),
  );
}
