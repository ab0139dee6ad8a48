import { useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { useLocale } from '@framework/services/hooks';

import type { ReviewMessage } from '../../model/routes';

export function useSuccessReviewData() {
  const { t } = useLocale();
  const earnsPoints = useSelector(selectFeatureToggles)?.isFeaturePlendorEnabled;

  function getSuccessReviewSnackBarProps(isList = false): ReviewMessage {
    const group = `productReview.submitReview.${isList ? 'listSuccess' : 'success'}` as const;
    const points = earnsPoints
      ? `\n${t('productReview.submitReview.plendorSuccessDescription')}`
      : '';
    return {
      testID: 'submitReview',
      title: t(`${group}Text`),
      description: t(`${group}Description`) + points,
      type: 'positive',
      iconName: 'Confirmation',
    };
  }

  return { getSuccessReviewSnackBarProps };
}
