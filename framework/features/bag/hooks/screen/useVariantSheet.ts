/*
 * Runs the sheet in which a bag line gets another colour or size. Opening a line loads its details
 * and remembers the line; a choice remembers it as the changed one and sends the replacement. When
 * the answer comes, the two remembered lines are compared to decide whether the open sheet may
 * close. The remaining parts report choices and new lines to analytics and connect the size guide.
 */
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import {
  addItemToShoppingCartRequest,
  fetchShoppingCartItemDetailsRequest,
  replaceShoppingCartItemRequest,
} from '../../model/actions';
import type { CartItemChoices } from '../../model/choices';
import { selectShoppingCartItemDetailsTransformedData } from '../../model/selectors';
import type { CartItem, VariantChoice } from '../../model/types';
import type { BagContext } from './types';

function useItemDetails() {
  const dispatch = useDispatch();
  // A ref, because its readers are handlers that run after the render and need the latest line,
  // and a change of it has nothing to redraw.
  const askedFor = useRef<CartItem>(undefined);

  const getItemProductDetails = useStaticCallback((line: CartItem) => {
    askedFor.current = line;
    dispatch(fetchShoppingCartItemDetailsRequest(line));
  });

  return {
    askedFor,
    getItemProductDetails,
    // Repeats the request for the last line asked for, and does nothing if no line has been asked
    // for yet.
    onItemDetailsTryAgain: () => askedFor.current && getItemProductDetails(askedFor.current),
    itemDetails: useSelector(selectShoppingCartItemDetailsTransformedData),
    itemDetailsLoading: useRequestLoading(fetchShoppingCartItemDetailsRequest).loading,
    itemDetailsError: useOnRequestError(fetchShoppingCartItemDetailsRequest, '').errorTexts,
  };
}

function useChoiceReports({ analytics }: BagContext) {
  return {
    onSizeChangeHandler: useStaticCallback(
      (sizes: ProductAttributeItem[], index: number, previous?: number) => {
        // An index outside the list, or a size without a variant code, gives no code and therefore
        // no event.
        const code = sizes[index]?.productVariantCode;
        // No earlier choice is reported as null, while index 0 is a real earlier choice; this is
        // why the test is against undefined and not for a falsy value.
        const previousCode = previous === undefined ? null : sizes[previous]?.productVariantCode;
        if (code) analytics.sendCartSizeSelectEvent(sizes, code, previousCode);
      },
    ),
    onColorChangeHandler: useStaticCallback(
      ({ styleRelatedProductsItems: colours }: CartItemChoices, index: number, previous: number) =>
        analytics.sendCartColourSelectEvent(
          colours,
          colours[index]?.productCode,
          colours[previous]?.productCode,
        ),
    ),
  };
}

/** The sheet that gives a line another colour or size. */
export function useVariantSheet(context: BagContext) {
  const { bag, analytics, showError } = context;
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  // The first two fields serve onSizeGuidePress, and the two handlers are also returned under
  // their own names. What is left is grouped in productSizeGuideProps.
  const {
    isCategorySizeGuide,
    showCategorySizeGuide,
    onSizeMenuOpen,
    onRemoveSizeGuideProduct,
    ...productSizeGuideProps
  } = useHook('useShoppingCartSizeGuide')();
  // Both callbacks drop the size guide product, so it does not stay behind if the screen unmounts
  // while the sheet is open.
  const bottomMenu = useBottomMenu({
    onCloseEnd: onRemoveSizeGuideProduct,
    onUnmount: onRemoveSizeGuideProduct,
  });

  const { askedFor, ...details } = useItemDetails();
  const changed = useRef<CartItem>(undefined);
  /** By the time of an answer, the shopper may have opened the sheet of another line. */
  const closeSheet = () => {
    // Example: the shopper changes line A, then opens line B before the answer. changed holds A
    // and askedFor holds B, so B's sheet stays open. The lines are compared by reference, not by
    // their codes.
    if (changed.current === askedFor.current) bottomMenu.close();
  };

  const onSizeOrColorChange = useStaticCallback((choice: VariantChoice) => {
    // Has to be noted before the dispatch, because askedFor may already point to another line when
    // the answer arrives.
    changed.current = askedFor.current;
    analytics.sendAddToCartEventForUpdatedProduct(choice);
    dispatch(replaceShoppingCartItemRequest(choice));
  });

  // Looks for the line by its new codes, as a line is identified here by product and variant
  // together. If the current bag holds no such line, nothing is reported.
  function reportNewLine({ productCode, productVariantCode }: VariantChoice) {
    const line = bag?.items.find(
      (item) =>
        item.currentProductCode === productCode &&
        item.currentProductVariantCode === productVariantCode,
    );
    if (bag && line) analytics.sendDYAddToCartEvent(line, bag);
  }

  useOnRequestSuccess(replaceShoppingCartItemRequest, (choice) => {
    reportNewLine(choice);
    closeSheet();
  });
  // The sheet closes on failure as well, under the same condition, before the message is shown.
  useOnRequestError(replaceShoppingCartItemRequest, 'shopping_cart', (error) => {
    closeSheet();
    showError(error);
  });
  // Additions can also be answered while another screen is in front; those are not reported from
  // here.
  useOnRequestSuccess(addItemToShoppingCartRequest, ({ requestData }) => {
    if (navigation.isFocused()) reportNewLine(requestData);
  });

  return {
    ...details,
    ...useChoiceReports(context),
    bottomMenu,
    onSizeOrColorChange,
    addToCartLoading: useRequestLoading(replaceShoppingCartItemRequest).loading,
    productSizeGuideProps,
    onSizeMenuOpen,
    onRemoveSizeGuideProduct,
    onSizeGuidePress: useStaticCallback(() =>
      isCategorySizeGuide ? showCategorySizeGuide() : navigation.navigate('sizeGuide'),
    ),
  };
}
