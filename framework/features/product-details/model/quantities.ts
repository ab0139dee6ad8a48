const BLOCK = 10;

interface QuantityLimits {
  currentQuantity: number;
  maxQuantity?: number;
  availableQuantity?: number;
}

/** The block of ten that holds the current quantity, never reaching above what can be bought. */
export function createQuantityPickerData({
  currentQuantity,
  maxQuantity = Infinity,
  availableQuantity = 0,
}: QuantityLimits): number[] {
  const limit = Math.floor(Math.min(maxQuantity, availableQuantity));
  if (limit < 1) return [];
  const held = Math.max(1, Math.min(currentQuantity, limit));
  const before = Math.floor((held - 1) / BLOCK) * BLOCK;
  return Array.from({ length: Math.min(BLOCK, limit - before) }, (_, index) => before + index + 1);
}
