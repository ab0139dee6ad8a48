/**
 * Here an explicit null says something: a rule or a date that exists but is not set, or an amount
 * that takes the place of an earlier one.
 */
const TELLING_NULLS = new Set([
  'discount_amount',
  'expiry_date',
  'is_refundable',
  'is_returnable',
  'ostrelle_link',
  'ostrelle_points',
  'shipping_incl_tax',
  'tier_code',
]);

/**
 * A gateway writes an empty field as null or leaves it out, as it pleases, and pads some lists. The
 * app only knows fields that are left out, so that default values cover them. Changes `data` itself.
 */
export function withoutNulls<Data>(data: Data): Data {
  if (typeof data !== 'object' || data === null) return data;
  if (Array.isArray(data)) {
    if (data.includes(null)) data.splice(0, data.length, ...data.filter((entry) => entry !== null));
    data.forEach(withoutNulls);
    return data;
  }
  for (const [field, value] of Object.entries(data)) {
    if (value !== null) withoutNulls(value);
    else if (!TELLING_NULLS.has(field)) Reflect.deleteProperty(data, field);
  }
  return data;
}
