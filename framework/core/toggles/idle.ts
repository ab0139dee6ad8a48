// What gated-off hooks hand out in place of their callbacks.
export const noop = () => {};
export const asyncNoop = () => Promise.resolve();
