/*
 * Shows the outcome of sending a review: a failure template with retry and cancel, and a success
 * template that leads on to the next product. Both fill a FlowFrame with a ContentCard and wire
 * its two buttons to callbacks received as props, so what happens after a press is decided
 * outside. Only the failure template passes a snackbar to the frame.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import type { IconName } from '@framework/ui/theme/iconNames';

import {
  useReviewListSubmissionSuccessData,
  useReviewSubmissionFailureData,
} from '../../hooks/flow/outcomeSteps';
import { ProductThumbnail } from '../ProductThumbnail';
import { FlowFrame } from './FlowFrame';

/**
 * The screen adds snackBarProps to the hook's result, while iconName may be left out and then
 * falls back to 'Error'.
 */
interface FailureProps extends ReturnType<typeof useReviewSubmissionFailureData> {
  snackBarProps: SnackbarController;
  iconName?: IconName;
}

/**
 * memo compares props one by one by identity, so a render is skipped only while the snackbar
 * controller and the callbacks remain the same objects.
 */
export const ReviewSubmissionFailureTemplate = memo(function ReviewSubmissionFailureTemplate({
  iconName = 'Error',
  ...props
}: FailureProps): ReactNode {
  const { t } = useLocale();
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('reviewSubmissionFailureTemplateStylesCreator');

  // The 5000 ms come before the spread and so act as a default, which a timeoutMs in snackBarProps
  // replaces.
  return (
    <FlowFrame
      styles={styles}
      primary={{ label: 'retry', onPress: props.onRetryPress }}
      secondary={{ label: 'cancel', onPress: props.onCancelPress }}
      snackbar={{ timeoutMs: 5000, ...props.snackBarProps }}
    >
      <View style={styles.outcome}>
        <ContentCard
          testID="contentCard"
          icon={iconName}
          iconSize={64}
          title={t('productReview.submitReview.errorTitle')}
          description={t('productReview.submitReview.errorSubTitle')}
        />
      </View>
    </FlowFrame>
  );
});

/**
 * nextProductData may be missing. The row for the next product is rendered even then, with no
 * subtitle and a thumbnail without a uri.
 */
export const ReviewListSubmissionSuccessTemplate = memo(
  function ReviewListSubmissionSuccessTemplate({
    nextProductData,
    ...props
  }: ReturnType<typeof useReviewListSubmissionSuccessData>): ReactNode {
    const { t } = useLocale();
    const ListItem = useMolecule('ListItem');
    const ContentCard = useOrganism('ContentCard');
    const styles = useTemplateStyles('reviewListSubmissionSuccessTemplateStylesCreator');

    // The product row stands outside the centred view. That view grows into the free height, which
    // pushes the row down to just above the bottom bar.
    return (
      <FlowFrame
        styles={styles}
        primary={{ label: 'proceed', onPress: props.onProceedPress }}
        secondary={{ label: 'skip', onPress: props.onSkipPress }}
      >
        <View style={styles.outcome}>
          <ContentCard
            testID="contentCard"
            icon="ZUR Success"
            iconSize={64}
            title={t('productReview.submitReview.reviewSubmissionTitle')}
            description={t('productReview.submitReview.reviewSubmissionDescription')}
          />
        </View>
        <ListItem
          testID="nextProductBlock"
          type="image"
          title={t('productReview.submitReview.next')}
          subtitle={nextProductData?.productTitle}
          titleStyle={styles.nextLabel}
          subtitleStyle={styles.nextProduct}
          containerStyle={styles.nextRow}
          renderLeftElement={<ProductThumbnail uri={nextProductData?.productImageUrl} />}
        />
      </FlowFrame>
    );
  },
);
