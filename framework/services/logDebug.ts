/** A line for the developer's console. Release builds and tests stay silent. */
export function logDebug(...parts: unknown[]): void {
  // oxlint-disable-next-line no-console -- the one place that writes to it
  if (process.env.NODE_ENV === 'development') console.debug(...parts);
}
