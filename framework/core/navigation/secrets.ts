const SECRET_NAME =
  /card_?(number|data|details|request)|cvv|token|password|otp$|^pin|sharedCartData|redirectUrl/i;

/** A password-reset link carries its token as a path segment. */
export const maskResetToken = (link: string) =>
  link.replace(/(\/user\/reset\/[^/]+\/[^/]+\/)[^/?#]+/gi, '$1***');

// Kept, as parameters can hold a whole product, and every mounted screen's analytics reads them again.
const stripped = new WeakMap<object, object>();

function strip(value: unknown): unknown {
  if (typeof value === 'string') return maskResetToken(value);
  if (Array.isArray(value)) return value.map(strip);
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;

  if (!stripped.has(value)) {
    const kept = Object.entries(value).filter(([name]) => !SECRET_NAME.test(name));
    stripped.set(value, Object.fromEntries(kept.map(([name, field]) => [name, strip(field)])));
  }
  return stripped.get(value);
}

/** A copy of route parameters, or of a whole navigation state, that is safe to store or report. */
export const withoutSecrets = <Value>(value: Value) => strip(value) as Value;
