// A browser still scrolls hidden overflow to whatever takes the focus, and never scrolls it back.
export const unscrollableStyle = { overflowX: 'clip', overflowY: 'clip' };
