/*
 * Drives the screen that edits the options of one filter, or of sorting, which is handled as a
 * filter with its own id. Presses become store edits sent through usePendingChoice, and the rows
 * and header then follow from the chosen ids read back from the store. Nothing reaches the product
 * list until the action button applies the choice. The header offers going back and, for multiple
 * choice, one button that either clears or selects all.
 */
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { RATING_SORT_NAME } from '@framework/core/constants/filters';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom, useHook } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { SORT_BY_ID } from '@framework/features/catalogue/model/filters';
import { useLocale } from '@framework/services/hooks';

import { getFilterTitle, isPriceFilter } from '../model/filters';
import { selectCategoryProductsSelectedFilterOptions } from '../model/filterSelectors';
import type { ListScope, OptionRow, ProductFilter } from '../model/types';
import { useListActions, useListId } from './listState';
import { usePendingChoice, useResultsTitle } from './pendingChoice';

export function useProductFilterOptionsData(filter: ProductFilter, scope: ListScope) {
  const { id: filterId, isMultipleChoice } = filter;
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const actions = useListActions();
  const choice = usePendingChoice(scope);
  const analytics = useHook('useProductFilterOptionsAnalytics')(scope);
  const chosen = useSelector(selectCategoryProductsSelectedFilterOptions(useListId(), filterId));
  const hasReviews = useIsFeatureEnabled(['productReview']);
  const resultsTitle = useResultsTitle();
  const isSort = filterId === SORT_BY_ID;

  // Rows are derived at each render. The default option is marked only while nothing is chosen:
  // with default 'a' and no choice, 'a' is selected; once 'b' is chosen, only 'b' is. The rating
  // sort is dropped when the review feature is off.
  return {
    options: filter.options
      .filter(({ title }) => hasReviews || title !== RATING_SORT_NAME)
      .map((option): OptionRow => ({
        ...option,
        title: getFilterTitle({ title: option.title, filterId }),
        selected:
          chosen.length > 0 ? chosen.includes(option.id) : option.id === filter.defaultOptionId,
      })),
    actionButtonTitle: isSort ? t('productFilters.button.save') : resultsTitle,
    actionButtonTestID: isMultipleChoice ? 'save' : 'show-results',
    onOptionPress: ({ id: optionId, selected }: OptionRow) => {
      const option = { filterId, optionId };
      // A selected row is taken out for multiple choice and for price. In other single-choice
      // filters, pressing the selected row selects it again, so a choice can be replaced but not
      // emptied here. Only adding in multiple choice passes the option on to the count request.
      if (selected && (isMultipleChoice || isPriceFilter(filterId)))
        choice.change(actions.unselectProductsFilterOption(option));
      else if (isMultipleChoice) choice.change(actions.selectProductsFilterOption(option), option);
      else choice.change(actions.selectProductsFilterOptionSingle(option));
    },
    onActionButtonPress: useStaticCallback(() => {
      // Sorting and filters report separate events, so saving a sort does not report the filters
      // pending beside it.
      if (isSort) analytics.sortProudctEvent();
      else analytics.filterProudctEvent();
      choice.apply();
      // Leaves two screens at once, this one and the filters screen that opened it, to land on the
      // updated list.
      navigation.pop(2);
    }),
  };
}

export function useProductFilterOptionsNavigationHeader(
  filter: ProductFilter,
  scope: ListScope,
): void {
  const { id: filterId, title, isMultipleChoice } = filter;
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const { t } = useLocale();
  const actions = useListActions();
  const choice = usePendingChoice(scope);
  const hasChoice =
    useSelector(selectCategoryProductsSelectedFilterOptions(useListId(), filterId)).length > 0;

  useLayoutEffect(() => {
    // One chosen option is enough to turn the button from selecting all into clearing. Both
    // actions need just the filter id, so the press handler is shared.
    const edit = hasChoice
      ? actions.unselectAllProductsFilterOptions
      : actions.selectAllProductsFilterOptions;
    navigation.setOptions({
      title,
      headerLeft: () => (
        <HeaderButton testID="backButton" name="Arrow Left" onPress={() => navigation.goBack()} />
      ),
      headerRight: () =>
        isMultipleChoice && (
          <HeaderButton
            testID={hasChoice ? 'Clear' : 'SelectAll'}
            text={t(hasChoice ? 'productFilters.button.clear' : 'productFilters.button.selectAll')}
            onPress={() => choice.change(edit({ filterId }))}
          />
        ),
    });
  }, [navigation, HeaderButton, t, actions, choice, title, isMultipleChoice, hasChoice, filterId]);
}
