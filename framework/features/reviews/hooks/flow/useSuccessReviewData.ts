/*
 * Builds the message shown after a review is sent, with an extra line about points when the
 * feature toggle is on.
 */
import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useLocale } from '@framework/services/hooks';
import { confirmation } from '@framework/ui/utils/notices';

import type { ReviewMessage } from '../../model/routes';

export function useSuccessReviewData() {
  const { t } = useLocale();
  const earnsPoints = useSelector(selectFeatureToggles)?.isFeaturePlendorEnabled;

  function getSuccessReviewSnackBarProps(isList = false): ReviewMessage {
    // With isList the keys become listSuccessText and listSuccessDescription, otherwise
    // successText and successDescription. The const assertion keeps the literal type, so t gets
    // exact keys.
    const group = `productReview.submitReview.${isList ? 'listSuccess' : 'success'}` as const;
    // Toggles that are not there yet count as off, and the description then ends without the extra
    // line.
    const points = earnsPoints
      ? `\n${t('productReview.submitReview.plendorSuccessDescription')}`
      : '';
    return confirmation(t(`${group}Text`), {
      testID: 'submitReview',
      description: t(`${group}Description`) + points,
    });
  }

  return { getSuccessReviewSnackBarProps };
}
