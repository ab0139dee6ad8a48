import { forgetWithSession } from '@framework/core/sagas/session';

const A_WHILE_MS = 60_000;

/** When the catalogue's answers began to lack a bag line or a favourite, by its id or code. */
const missingSince = new Map<string | number, number>();
forgetWithSession(() => missingSince.clear());

/**
 * Whether the server may delete a bag line or a favourite because its product is gone. A single
 * answer does not tell: the catalogue lacks many products while its index is rebuilt.
 */
export function isDiscontinued(id: string | number, isInAnswer: boolean): boolean {
  if (isInAnswer) missingSince.delete(id);
  else if (!missingSince.has(id)) missingSince.set(id, Date.now());
  return Date.now() - (missingSince.get(id) ?? Infinity) >= A_WHILE_MS;
}
