/*
 * Checks `withoutNulls` on a nested answer, on a list with nothing but null and on a bare null.
 * Zero, empty text and emptied lists have to survive.
 */
import { withoutNulls } from './withoutNulls';

it('leaves empty fields and entries out, at any depth, but keeps a null that says something', () => {
  const answer = {
    items: [null, { name: null, price: 0, options: [null] }],
    totals: null,
    fulfilment_options: { is_returnable: null },
    title: '',
  };
  expect(withoutNulls(answer)).toStrictEqual({
    items: [{ price: 0, options: [] }],
    fulfilment_options: { is_returnable: null },
    title: '',
  });
  expect(withoutNulls([null])).toStrictEqual([]);
  expect(withoutNulls(null)).toBeNull();
});
