/** A language or a market in a picker. */
export interface SelectionRow {
  id: string;
  title: string;
  selected: boolean;
}
