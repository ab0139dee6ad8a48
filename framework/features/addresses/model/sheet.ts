/** Where a sheet over a map can rest: its snap indexes, from the bottom up. */
export const SheetPosition = { low: 0, hybrid: 1, full: 2 } as const;

/** A sheet takes no orders while it is still rising into its screen. */
export const SHEET_ENTRY_MS = 300;
