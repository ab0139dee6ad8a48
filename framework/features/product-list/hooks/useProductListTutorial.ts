/*
 * Decides on which card the swatch tutorial appears and when it goes away. It opens once the first
 * product has its swatches and the screen has focus, unless it was completed or cancelled before.
 * Completing is the lasting end, by the shopper or by the timer. Cancelling is a pause, which is
 * lifted shortly after a reset or when the screen closes.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import {
  isPLPTutorialCancelled,
  isPLPTutorialCompleted,
} from '@framework/features/search/model/actions';
import {
  selectIsPLPTutorialCancelled,
  selectIsPLPTutorialCompleted,
} from '@framework/features/search/model/selectors';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { hasSeveralColours, TUTORIAL_CARD_COUNT } from '../model/card';
import { selectIsFirstProductSwatchesLoaded } from '../model/selectors';
import { useListId } from './listState';

/**
 * The same value `findIndex` gives when nothing matches, so a list without a suitable card shows
 * no tutorial and needs no extra check.
 */
const NO_CARD = -1;
const AUTO_HIDE_MS = 10_000;
const RESUME_DELAY_MS = 100;

export function useProductListTutorial({ products }: { products: PlpProduct[] }) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const autoHide = useTimeout();
  const [tutorialVisibleItemIndex, setIndex] = useState(NO_CARD);
  const isCompleted = useSelector(selectIsPLPTutorialCompleted);
  const isCancelled = useSelector(selectIsPLPTutorialCancelled);
  const listId = useListId();
  const hasSwatches = useSelector((state: RootState) =>
    selectIsFirstProductSwatchesLoaded(state, listId),
  );

  useEffect(() => {
    // Focus is read and not subscribed to, so gaining focus does not run this effect again. A
    // change of the products or of the flags does.
    if (isCompleted || isCancelled || !hasSwatches || !navigation.isFocused()) return;
    // Only the first cards are searched. If the third is the first with several colours, the index
    // is 2.
    setIndex(products.slice(0, TUTORIAL_CARD_COUNT).findIndex(hasSeveralColours));
  }, [isCompleted, isCancelled, hasSwatches, navigation, products]);

  // Clears the timer too. Left running, it would mark the tutorial as completed after a mere
  // cancel.
  const close = () => {
    setIndex(NO_CARD);
    autoHide.clear();
  };
  const hideTutorial = useStaticCallback(() => {
    close();
    dispatch(isPLPTutorialCompleted(true));
  });
  // Does nothing unless the tutorial is cancelled, so it may be called freely. The delay lets the
  // current change of screen get under way before the flag allows the tutorial again.
  const resetIsPLPTutorialCancelled = useStaticCallback(() => {
    // The timer also runs when this screen has closed, so that the next list shows the tutorial.
    if (isCancelled) setTimeout(() => dispatch(isPLPTutorialCancelled(false)), RESUME_DELAY_MS);
  });
  // The callback is returned and not called, so it runs as the cleanup.
  useEffect(() => resetIsPLPTutorialCancelled, [resetIsPLPTutorialCancelled]);

  return {
    tutorialVisibleItemIndex,
    isFirstProductSwatchesLoaded: hasSwatches,
    isProductListTutorialCancelled: isCancelled,
    hideTutorial,
    resetIsPLPTutorialCancelled,
    onTutorialOpen: useStaticCallback(() => autoHide.start(hideTutorial, AUTO_HIDE_MS)),
    cancelShowingTutorial: useStaticCallback(() => {
      // A completed tutorial stays completed. Marking it as cancelled as well would start the
      // resume timer for nothing.
      if (isCompleted) return;
      close();
      dispatch(isPLPTutorialCancelled(true));
    }),
  };
}
