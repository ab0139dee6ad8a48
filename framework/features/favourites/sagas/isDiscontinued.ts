import { forgetWithSession } from '@framework/core/sagas/session';

const A_WHILE_MS = 60_000;

/** When the catalogue's answers began to lack a favourite, by its code. */
const missingSince = new Map<string, number>();
forgetWithSession(() => missingSince.clear());

/**
 * Whether a favourite may be deleted because its product is gone. A single answer does not tell: the catalogue
 * lacks many products while its index is rebuilt.
 */
export function isDiscontinued(code: string, isInAnswer: boolean): boolean {
  if (isInAnswer) missingSince.delete(code);
  else if (!missingSince.has(code)) missingSince.set(code, Date.now());
  return Date.now() - (missingSince.get(code) ?? Infinity) >= A_WHILE_MS;
}
