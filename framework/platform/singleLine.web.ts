// Hidden overflow would cut off the dots below Arabic letters.
export const singleLineStyle = { overflowX: 'clip', overflowY: 'visible', minWidth: 0 };
