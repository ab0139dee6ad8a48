export type VersionOperator = '<' | '<=' | '=' | '>=' | '>';

const partsOf = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Compares dotted versions part by part. A missing or non-numeric part counts as 0. */
export function compare(left: string, right: string, operator: VersionOperator): boolean {
  const [a, b] = [partsOf(left), partsOf(right)];
  const differences = Array.from(
    { length: Math.max(a.length, b.length) },
    (_, index) => (a[index] ?? 0) - (b[index] ?? 0),
  );
  const difference = differences.find(Boolean) ?? 0;
  return operator.includes(difference === 0 ? '=' : difference < 0 ? '<' : '>');
}
