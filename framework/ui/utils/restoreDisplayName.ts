/** Names each component after its key, so that factory-made ones can be told apart in dev tools. */
export function restoreDisplayName<Table extends Record<string, object>>(table: Table): Table {
  for (const [displayName, component] of Object.entries(table)) {
    Object.assign(component, { displayName });
  }
  return table;
}
