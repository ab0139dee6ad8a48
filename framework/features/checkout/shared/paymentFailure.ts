import { failure } from '@framework/ui/utils/notices';

const READING_MS_PER_LETTER = 100;
const SHORTEST_MS = 5000;

/** A payment without a clear answer has a long text, which the shopper must read before she pays again. */
export const paymentFailure = (text: string) =>
  failure(text, { timeoutMs: Math.max(SHORTEST_MS, text.length * READING_MS_PER_LETTER) });
