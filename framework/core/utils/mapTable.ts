/** Wraps every entry of a registry table in something of the entry's own type. */
export function mapTable<Table extends object, Entry>(
  table: Table,
  wrap: (entry: Entry, name: string) => Entry,
): Table {
  const entries = Object.entries(table as Record<string, Entry>);
  return Object.fromEntries(entries.map(([name, entry]) => [name, wrap(entry, name)])) as Table;
}
