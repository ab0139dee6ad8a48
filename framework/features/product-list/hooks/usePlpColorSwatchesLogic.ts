/*
 * Turns a card to the colour whose swatch was pressed, fetching that colour's details when they
 * are not loaded. A press can come before the card's own details, and answers can come late or out
 * of order. So presses are remembered by card id in two refs: one holds those waiting to be
 * replayed, the other the last colour wanted for each card. A variation is shown, and its click
 * event sent, only through show.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import type {
  PlpProductSwatch,
  PlpProductVariation,
} from '@framework/features/catalogue/model/types';

import { findVariation } from '../model/card';
import { useListActions, useListProducts } from './listState';

export function usePlpColorSwatchesLogic() {
  const dispatch = useDispatch();
  const { fetchPlpProductVariationDetailsRequest, setPlpProductCurrentVariation } =
    useListActions();
  const { categoryId, searchQuery, searchPromotionId, searchDyProductsData } =
    useRouteParams('productList');
  const { products } = useListProducts();
  const { sendSwatchesColorsClickEvent } = useHook('useProductListAnalytics')();
  /** Colours pressed before their page's details came, by card id. */
  const earlyPresses = useRef(new Map<string, PlpProductSwatch>());
  /** The colour that each card is to turn to: only the last one pressed. */
  const lastPresses = useRef(new Map<string, string>());

  function show(productIndex: number, variation: PlpProductVariation) {
    dispatch(
      setPlpProductCurrentVariation({
        productIndex,
        variationCode: variation.productCode,
      }),
    );
    sendSwatchesColorsClickEvent(variation);
  }

  const onSwatchPress = useStaticCallback((productItemIndex: number, swatch: PlpProductSwatch) => {
    const card = products[productItemIndex];
    const { productCode } = swatch;
    if (!card || !productCode) return;
    // A new press replaces a waiting one: after red and then blue, only blue is replayed.
    earlyPresses.current.delete(card.id);
    lastPresses.current.set(card.id, productCode);
    // Checked after the press is recorded, so that going back to the colour already shown also
    // cancels an answer still on its way for another colour.
    if (card.currentProductCode === productCode) return;
    // Stored by id because the card's index may have changed by the time its details arrive.
    if (!card.detailsLoaded) return void earlyPresses.current.set(card.id, swatch);

    const variation = findVariation(card, productCode);
    // Details that are already loaded are shown at once, without a request.
    if (variation?.additionalDataLoaded) return show(productItemIndex, variation);
    dispatch(
      fetchPlpProductVariationDetailsRequest({
        categoryId,
        productItemIndex,
        productCode,
        styleCode: card.styleCode,
        searchQuery,
        searchPromotionId,
        searchDyProductsData,
      }),
    );
  });

  // Runs at each change of products. Waiting presses are replayed once their card has details,
  // dropped if the card has left the list, and otherwise kept for the next change.
  useEffect(() => {
    for (const [cardId, swatch] of earlyPresses.current) {
      const index = products.findIndex(({ id }) => id === cardId);
      if (index < 0) earlyPresses.current.delete(cardId);
      else if (products[index]?.detailsLoaded) onSwatchPress(index, swatch);
    }
  }, [products, onSwatchPress]);

  useOnRequestSuccess(fetchPlpProductVariationDetailsRequest, (answer) => {
    const { productItemIndex, updatedProduct } = answer;
    const { id } = updatedProduct;
    // The list may have changed during the request, so the index counts only if it still holds the
    // same card.
    const isListed = products[productItemIndex]?.id === id;
    // If red and then blue were requested and red answers last, red no longer matches the last
    // press and is ignored.
    const isLast = lastPresses.current.get(id) === answer.selectedVariationCode;
    const variation = findVariation(updatedProduct, answer.selectedVariationCode);
    if (isListed && isLast && variation) show(productItemIndex, variation);
  });

  return { onSwatchPress };
}
