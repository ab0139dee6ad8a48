/*
 * Describes the data that the widget draws, and reduces a link status and the sign-in state to the
 * one kind of widget to show.
 */
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import { LinkStatus } from './membership';
import type { IlvoWidgetModel } from './types';

export type IlvoWidgetType =
  'unknown' | 'newAccount' | 'notEnrolled' | 'partiallyEnrolled' | 'fullyEnrolled' | 'linkAccount';

export interface IlvoWidgetData {
  widgetType: IlvoWidgetType;
  title: string;
  email: string;
  points: number;
  /** The tier badge's text; empty for no badge. */
  tierInfo: string;
  size: 'S' | 'M' | 'L';
  isGuest: boolean;
  isNewIlvoAccount: boolean;
  loading: boolean;
  /** Tells of a linking that the widget started and that failed. */
  snackbarProps?: SnackbarController;
  onWidgetPress: () => void;
  onLearnMorePress: () => void;
}

export function getWidgetType(
  link: IlvoWidgetModel['ostrelleLink'],
  isSignedIn: boolean,
): IlvoWidgetType {
  if (link === null) return 'unknown';
  if (link === LinkStatus.NewAccount) return 'newAccount';
  if (link === LinkStatus.FullyEnrolled) return 'fullyEnrolled';
  if (link === LinkStatus.PartiallyEnrolled) return 'partiallyEnrolled';
  // An e-mail match leads to linking only for a signed-in shopper, because a card is linked to an
  // account; a guest with the same status gets `notEnrolled`. So do 0, NaN and any number without
  // a case above.
  return link === LinkStatus.EmailMatch && isSignedIn ? 'linkAccount' : 'notEnrolled';
}
