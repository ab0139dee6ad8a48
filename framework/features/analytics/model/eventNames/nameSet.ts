/**
 * Builds a set whose type remembers its literal names, from which NameIn recovers their union.
 */
export const nameSet = <const Name extends string>(names: readonly Name[]): ReadonlySet<Name> =>
  new Set(names);

export type NameIn<Names> = Names extends ReadonlySet<infer Name> ? Name : never;
