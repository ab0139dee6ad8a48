/** Rows take any item, and read the few fields that they know from it. */
export function readField(item: unknown, name: string): string | undefined {
  const value: unknown = typeof item === 'object' && item ? Reflect.get(item, name) : undefined;
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}
