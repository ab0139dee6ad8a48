/** Maps each name of a table to itself, so that code can spell a name by a constant. */
export function namesOf<Table extends object>(table: Table): { [Name in keyof Table]: Name } {
  return Object.fromEntries(Object.keys(table).map((name) => [name, name])) as {
    [Name in keyof Table]: Name;
  };
}
