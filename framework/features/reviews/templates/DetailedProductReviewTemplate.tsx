/*
 * Renders a product's reviews as a paginated list under a summary card, together with a snackbar,
 * a button for writing a review, a report dialog and a sorting sheet. The props merge the results
 * of two hooks, one for the list and its sorting, the other for reporting. Pressing report on a
 * card calls onReportLinkPress, and the dialog, visible while isReportModalOpened is set, confirms
 * through onReportReviewPress. The summary card opens the sheet through the same bottomMenuProps
 * that the sheet is rendered with.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import { useDetailedProductReviewData, useProductReviewReportData } from '../hooks/reviewList';
import type { CompletedProductReview } from '../model/reviews';
import { toReviewCardProps } from '../organisms/ReviewCard/toReviewCardProps';
import { useReviewDate } from './useReviewDate';

/**
 * The props follow the return types of both hooks, so a field renamed there changes this contract
 * too. If both hooks return a field of the same name, its types must be compatible or the
 * interface does not compile.
 */
interface DetailedProductReviewTemplateProps
  extends
    ReturnType<typeof useDetailedProductReviewData>,
    ReturnType<typeof useProductReviewReportData> {
  snackBarProps: SnackbarController;
}

/**
 * No review is passed in: the dialog can only confirm or close, so the hook behind the callbacks
 * has to know which review was picked.
 */
function ReportReviewModal(props: ReturnType<typeof useProductReviewReportData>): ReactNode {
  const { t } = useLocale();
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');

  return (
    <Modal
      testID="reportReviewModal"
      visible={props.isReportModalOpened}
      onClosePress={props.closeModal}
    >
      <ContentCard
        testID="reportReviewContentCard"
        title={t('productReview.reportReviewModal.title')}
        description={t('productReview.reportReviewModal.description')}
        primaryButtonText={t('productReview.reviewCard.reportButtonLabel')}
        onPrimaryButtonPress={props.onReportReviewPress}
      />
    </Modal>
  );
}

/**
 * The portal renders the sheet at the root host instead of inside the screen's own views.
 * reviewData is omitted from the type because the template takes it out before spreading the
 * remaining props.
 */
function SortingSheet(
  props: Omit<ReturnType<typeof useDetailedProductReviewData>, 'reviewData'>,
): ReactNode {
  const { t } = useLocale();
  const RadioListActionSheet = useMolecule('RadioListActionSheet');

  return (
    <Portal hostName={ROOT_PORTAL_HOST}>
      <RadioListActionSheet
        testID="radioListActionSheet"
        headerTitle={t('productReview.summaryCard.filterAndSort')}
        bottomMenuProps={props.bottomMenuProps}
        data={props.sortingOptions}
        selectedItem={props.selectedSortingOption}
        onItemPress={props.handleOnChangeSortingOption}
      />
    </Portal>
  );
}

export function DetailedProductReviewTemplate({
  reviewData,
  ...props
}: DetailedProductReviewTemplateProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const List = useMolecule('List');
  const Snackbar = useMolecule('Snackbar');
  const ReviewCard = useOrganism('ReviewCard');
  const ReviewSummaryCard = useOrganism('ReviewSummaryCard');
  const styles = useTemplateStyles('detailedProductReviewStylesCreator');
  const formatDate = useReviewDate();
  // This exit stands after the hooks, so their order is the same with and without data. Moving it
  // above one of them would break React's hook rules as soon as the data arrives.
  if (!reviewData) return null;

  // Props written after the spread win over those of the same name from toReviewCardProps. The
  // reported flag comes from a search through reportedReviews by review id, repeated for each card
  // that is rendered.
  const renderReview = (review: CompletedProductReview) => (
    <ReviewCard
      testID="reviewCard"
      {...toReviewCardProps(review, props.votedReviews)}
      authorName={review.userNickname}
      date={formatDate(review.lastModificationTime)}
      isReviewReported={props.reportedReviews.some(({ reviewId }) => reviewId === review.id)}
      onRatePositivePress={props.onRatePositivePress}
      onRateNegativePress={props.onRateNegativePress}
      onReportPress={props.onReportLinkPress}
      onFullContentToggle={props.onReviewFullContentToggle}
    />
  );

  // The pagination props are spread first, so the items, key and row settings given here win over
  // them. For the Snackbar the order is reversed: 5000 ms is a default that a timeoutMs in
  // snackBarProps replaces. A missing total is shown as 0, and the bottom bar is left out once
  // isReviewSubmitted is true.
  return (
    <>
      <View style={styles.fill}>
        <List
          {...props.paginationProductReviewsProps}
          testID="reviewList"
          style={styles.fill}
          items={reviewData.reviews}
          keyExtractor={({ id }) => id}
          renderRow={renderReview}
          showTopDivider
          headerComponent={
            <ReviewSummaryCard
              testID="reviewSummaryCard"
              ratingValue={reviewData.averageRating}
              totalReviewsCount={reviewData.totalReviewsCount ?? 0}
              ratingDistribution={reviewData.ratingDistribution}
              secondaryRatingAverages={reviewData.secondaryRatingsAverages}
              onSortAndFilterPress={props.bottomMenuProps.open}
            />
          }
        />
        <Snackbar timeoutMs={5000} {...props.snackBarProps} />
      </View>
      {!props.isReviewSubmitted && (
        <BottomBar
          testID="bottomBar"
          safeAreaBottom
          primaryButtonProps={{
            testID: 'bottomBarButton',
            type: 'secondary',
            text: t('products.writeReview'),
            onPress: props.onWriteReviewPress,
          }}
        />
      )}
      <ReportReviewModal {...props} />
      <SortingSheet {...props} />
    </>
  );
}
