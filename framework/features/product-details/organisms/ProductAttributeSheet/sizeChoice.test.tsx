/*
 * Tests the sheet's content through what the shopper sees and presses, and the column arithmetic
 * on its own. The options are built by small helpers, and show renders the content and returns the
 * mock that receives the confirmed index.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { bindUI } from '@test/bindUI';

import { fitColumns } from '../../model/columns';
import {
  ProductAttributeSheetContent,
  type ProductAttributeSheetContentProps,
} from './ProductAttributeSheetContent';

/**
 * The flag is set to false explicitly, because the confirm button accepts only an option whose
 * disabled is exactly false.
 */
const size = (value: string, disabled = false): ProductAttributeItem => ({
  type: 'text',
  value,
  disabled,
  attribute_title: 'Size',
  attribute_name: value,
});

const soldOut = ['34A', '36A', '36B'];
/**
 * Six sizes in the order 32A, 32B, 34A, 34B, 36A, 36B, with the cup as the related attribute. Both
 * sizes of band 36 are sold out, which is why its button is disabled.
 */
const braSizes = ['32', '34', '36'].flatMap((band) =>
  ['A', 'B'].map((cup) => {
    const disabled = soldOut.includes(band + cup);
    return { ...size(band, disabled), relatedAttribute: size(cup, disabled) };
  }),
);

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));

/**
 * The given props come last, so a test can replace any default.
 */
async function show(props: Partial<ProductAttributeSheetContentProps>) {
  await bindUI();
  const onPressAddToBag = jest.fn();
  await render(
    <ProductAttributeSheetContent
      optionSet={braSizes}
      actionButtonTitle="Add"
      onPressAddToBag={onPressAddToBag}
      {...props}
    />,
  );
  return onPressAddToBag;
}

test('a bra size is complete with its cup, and another band returns to the first cup', async () => {
  const onConfirm = await show({});
  expect(button('36')).toBeDisabled();
  await press('34');
  expect(button('Add')).toBeDisabled();

  await press('B');
  expect(screen.getByText('In Stock')).toBeOnTheScreen();
  await press('Add');
  // Index 3 is 34B, the place of the full size in the list and not that of the band or the cup.
  expect(onConfirm).toHaveBeenLastCalledWith(3);

  // Pressing the band again moves from 34B to 34A, which is sold out.
  await press('34');
  expect(screen.getByText('Out of Stock')).toBeOnTheScreen();
  expect(button('Add')).toBeDisabled();
});

test('a size system relabels the sizes that it knows and keeps the choice', async () => {
  const small = {
    ...size('S'),
    alternativeValues: [{ code: 'eu', value: '36', sizeSystemLabel: 'EU' }],
  };
  // XS has no EU value and keeps its own label, while S is shown as 36 and stays selected at index
  // 1.
  const onConfirm = await show({
    optionSet: [size('XS'), small],
    initialActiveIndex: 1,
    sizeSystemProps: {
      sizeSystemLabels: ['UK', 'EU'],
      selectedSystemIndex: 1,
      onSizeSystemSelect: jest.fn(),
    },
  });

  expect(button('XS')).not.toBeSelected();
  expect(button('36')).toBeSelected();
  await press('Add');
  expect(onConfirm).toHaveBeenCalledWith(1);
});

test('the error view confirms the same size again', async () => {
  const errorTexts = { originalError: null, text: 'Failed' };
  const onConfirm = await show({ initialActiveIndex: 1, errorTexts });
  await press('Try Again');
  expect(onConfirm).toHaveBeenCalledWith(1);
});

// Five columns leave (350 - 4 * 8) / 5 = 63.6, cut to 63, enough for 40. For 100, four columns
// would give 81.5, so three remain with 111. An option wider than the row still gets one column,
// as wide as the row.
test.each([
  [40, { columnCount: 5, itemWidth: 63 }],
  [100, { columnCount: 3, itemWidth: 111 }],
  [400, { columnCount: 1, itemWidth: 350 }],
])('options of %i points fill a row of 350', (minItemWidth, grid) => {
  expect(fitColumns({ listWidth: 350, gap: 8, targetColumnCount: 5, minItemWidth })).toEqual(grid);
});
