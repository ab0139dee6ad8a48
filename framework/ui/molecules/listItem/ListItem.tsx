/*
 * Hands a row to the component for its `type`, passing the props through whole. Before that it
 * prepares a navigation chevron that follows the layout direction, and adds it for the variants
 * that take one. A row without a type goes to BaseListItem.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { BaseListItem } from './BaseListItem';
import { ListItemAction, type ListItemActionProps } from './ListItemAction';
import { ListItemCategory, type ListItemCategoryProps } from './ListItemCategory';
import { ListItemCheckRadio, type ListItemCheckRadioProps } from './ListItemCheckRadio';
import { ListItemDetails, type ListItemDetailsProps } from './ListItemDetails';
import { ListItemExpanded, type ListItemExpandedProps } from './ListItemExpanded';
import { ListItemIconImage, type ListItemIconImageProps } from './ListItemIconImage';
import { ListItemPayment, type ListItemPaymentProps } from './ListItemPayment';
import { ListItemSwitcher, type ListItemSwitcherProps } from './ListItemSwitcher';
import { ListItemWithRating, type ListItemWithRatingProps } from './ListItemWithRating';
import {
  ListItemBottomSheet,
  ListItemQuantitySelector,
  ListItemStandard,
  type ListItemBottomSheetProps,
  type ListItemQuantitySelectorProps,
  type ListItemStandardProps,
} from './plainRows';
import type { BaseListItemProps } from './types';

/**
 * A union told apart by `type`, so the compiler accepts just the props of the chosen variant. The
 * check and radio member has no `type` added here because its own props must already carry it.
 */
export type ListItemProps<Item = undefined> = {
  /**
   * The chevron is added for untyped, category, details, icon, image, ratings and payment rows.
   * The other variants receive the flag among their props, but not the chevron built here.
   */
  withNavigationIcon?: boolean;
  /**
   * Greys the chevron, and reaches the variant with the other props.
   */
  withDisabledStyles?: boolean;
} & (
  | ({ type?: undefined } & BaseListItemProps<Item>)
  | ({ type: 'category' } & ListItemCategoryProps<Item>)
  | ListItemCheckRadioProps<Item>
  | ({ type: 'details' } & ListItemDetailsProps<Item>)
  | ({ type: 'icon' | 'image' } & ListItemIconImageProps<Item>)
  | ({ type: 'ratings' } & ListItemWithRatingProps<Item>)
  | ({ type: 'payment' } & ListItemPaymentProps<Item>)
  | ({ type: 'switcher' } & ListItemSwitcherProps)
  | ({ type: 'quantitySelector' } & ListItemQuantitySelectorProps)
  | ({ type: 'expanded' } & ListItemExpandedProps)
  | ({ type: 'standard' } & ListItemStandardProps<Item>)
  | ({ type: 'bottomSheet' } & ListItemBottomSheetProps<Item>)
  | ({ type: 'action' } & ListItemActionProps<Item>)
);

/** Every row of the app. `type` picks the variant, and with it the props that have an effect. */
export const ListItem = memoGeneric(function ListItem<Item = undefined>(
  props: ListItemProps<Item>,
): ReactNode {
  const Icon = useAtom('Icon');
  const { colors } = useTheme();
  // Points towards the end of the line: right in left-to-right layouts, left in right-to-left
  // ones.
  const chevronName: IconName = useLocale().isRTL ? 'Chevron Left' : 'Chevron Right';
  // Either a falsy value or an object with one prop. Spreading a falsy value adds nothing, so the
  // cases below need no test of their own. Spread after `props`, the object replaces a
  // `renderRightElement` from the caller.
  const chevron = props.withNavigationIcon && {
    renderRightElement: (
      <Icon
        name={chevronName}
        color={props.withDisabledStyles ? colors.text.disabled : undefined}
        testID={composeTestID(props.testID, 'chevron')}
      />
    ),
  };

  // Switching on `props.type`, with `props` kept whole, lets the compiler narrow `props` to the
  // right variant in each case.
  switch (props.type) {
    case 'category':
      return <ListItemCategory {...props} {...chevron} />;
    case 'radio':
    case 'check':
      return <ListItemCheckRadio {...props} />;
    // This variant gets the chevron as an icon name instead of an element, so it takes the place
    // of the caller's `rightIconName`. Without the chevron the caller's name stays.
    case 'details':
      return (
        <ListItemDetails {...props} rightIconName={chevron ? chevronName : props.rightIconName} />
      );
    case 'icon':
    case 'image':
      return <ListItemIconImage {...props} {...chevron} />;
    case 'ratings':
      return <ListItemWithRating {...props} {...chevron} />;
    case 'payment':
      return <ListItemPayment {...props} {...chevron} />;
    // From here down to the action row, the variants get no chevron even when `withNavigationIcon`
    // is set.
    case 'switcher':
      return <ListItemSwitcher {...props} />;
    case 'quantitySelector':
      return <ListItemQuantitySelector {...props} />;
    case 'expanded':
      return <ListItemExpanded {...props} />;
    case 'standard':
      return <ListItemStandard {...props} />;
    case 'bottomSheet':
      return <ListItemBottomSheet {...props} />;
    case 'action':
      return <ListItemAction {...props} />;
    // Reached when `type` is left out, and at run time also for a value outside the union.
    default:
      return <BaseListItem {...props} {...chevron} />;
  }
});
