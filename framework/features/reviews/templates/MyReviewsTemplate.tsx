/*
 * Shows the user's own reviews as a paginated list, or a centred card when there are none. Each
 * row combines a product line, a divider and the review card, all built from one
 * MyProductReviewItem.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useMyReviewsData } from '../hooks/useMyReviewsData';
import type { MyProductReviewItem } from '../model/reviews';
import { toReviewCardProps } from '../organisms/ReviewCard/toReviewCardProps';
import { ProductThumbnail } from './ProductThumbnail';
import { useReviewDate } from './useReviewDate';

/**
 * Only these two members of the hook's result are required, so changes to its other fields do not
 * affect this template. The screen passes the list itself as reviewList.
 */
interface MyReviewsTemplateProps extends Pick<
  ReturnType<typeof useMyReviewsData>,
  'paginationMyReviewListProps' | 'onReviewFullContentToggle'
> {
  reviewList: MyProductReviewItem[];
  emptyIconSize?: number;
  isEmptyContentWithBorder?: boolean;
}

export function MyReviewsTemplate({
  reviewList,
  emptyIconSize = 104,
  ...props
}: MyReviewsTemplateProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const ContentCard = useOrganism('ContentCard');
  const ReviewCard = useOrganism('ReviewCard');
  const styles = useTemplateStyles('myReviewsTemplateStylesCreator');
  const formatDate = useReviewDate();

  // An empty list shows the card in place of List, so the pagination props are not used in that
  // case. The check follows the hooks, which keeps their order stable when the first review
  // appears or the last one goes.
  if (reviewList.length === 0) {
    return (
      <View style={styles.empty}>
        <ContentCard
          testID="contentCard"
          icon="ZUR Reviews"
          iconSize={emptyIconSize}
          title={t('myReviews.title')}
          description={t('myReviews.description')}
          isContentWithBorder={props.isEmptyContentWithBorder}
        />
      </View>
    );
  }

  // The modification date goes to the product line as its label, not to the ReviewCard. Unlike in
  // the product's review list, no votes and no rating or report callbacks are passed.
  const renderRow = ({ productInfo, review }: MyProductReviewItem) => (
    <>
      <ListItem
        testID="listItem"
        type="image"
        item={{ label: formatDate(review.lastModificationTime) }}
        title={productInfo.name}
        containerStyle={styles.product}
        renderLeftElement={<ProductThumbnail uri={productInfo.imageUrl} />}
      />
      <Divider viewStyle={styles.divider} />
      <ReviewCard
        testID="reviewCard"
        {...toReviewCardProps(review)}
        onFullContentToggle={props.onReviewFullContentToggle}
      />
    </>
  );

  // Rows are keyed by review id, not by product, so one product can appear with several reviews.
  // The explicit props follow the spread and therefore win over pagination props of the same name.
  return (
    <List
      {...props.paginationMyReviewListProps}
      testID="myReviews"
      style={styles.list}
      items={reviewList}
      keyExtractor={({ review }) => review.id}
      renderRow={renderRow}
    />
  );
}
