/** How long a screen waits for what it can do without. */
export const PATIENCE_MS = 3000;
