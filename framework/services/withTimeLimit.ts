/** Settles as `work` does, or fails with the result of `onTimeout` when `work` takes too long. */
export function withTimeLimit<Result>(
  work: Promise<Result>,
  limitMs: number,
  onTimeout: () => unknown,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(onTimeout()), limitMs);
    work.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
}
