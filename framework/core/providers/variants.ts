/** Entry name to variant name to the replacement. */
export type Variants<Table> = { [Name in keyof Table]?: Record<string, Table[Name]> };

/** Remote configuration: entry name to the name of the variant in force. */
export type RemoteValues = Record<string, string | undefined>;

export function pickVariants<Table>(
  variants: Variants<Table> | undefined,
  values: RemoteValues,
): Partial<Table> {
  const candidates = Object.entries((variants ?? {}) as Record<string, Record<string, unknown>>);
  const picked = candidates.flatMap(([name, byVariant]) => {
    const variant = values[name];
    return variant && Object.hasOwn(byVariant, variant) ? [[name, byVariant[variant]]] : [];
  });
  return Object.fromEntries(picked) as Partial<Table>;
}
