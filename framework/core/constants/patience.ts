/** How long a screen waits for what it can do without. Tests shorten it. */
export const patience = { ms: 3000 };
