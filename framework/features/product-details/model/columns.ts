interface GridInput {
  listWidth: number;
  minItemWidth: number;
  gap: number;
  targetColumnCount: number;
}

/** As many equal columns as were asked for, or fewer where the options would not fit them. */
export function fitColumns({ listWidth, minItemWidth, gap, targetColumnCount }: GridInput) {
  const fitting = Math.floor((listWidth + gap) / (minItemWidth + gap));
  const columnCount = Math.max(1, Math.min(targetColumnCount, fitting));
  // Rounded down, so that a row never overflows by a fraction and wraps early.
  const itemWidth = Math.floor((listWidth - gap * (columnCount - 1)) / columnCount);
  return { columnCount, itemWidth };
}
