import { createQuantityPickerData } from './quantities';

test.each([
  [{ currentQuantity: 3, maxQuantity: 10, availableQuantity: 5 }, [1, 2, 3, 4, 5]],
  [{ currentQuantity: 12, maxQuantity: 13, availableQuantity: 40 }, [11, 12, 13]],
  // Not every product has a limit of its own.
  [{ currentQuantity: 1, availableQuantity: 2 }, [1, 2]],
  [{ currentQuantity: 1 }, []],
])('%j offers %j', (limits, quantities) => {
  expect(createQuantityPickerData(limits)).toEqual(quantities);
});
