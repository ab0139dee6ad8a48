/*
 * Stacks a product picture above an offer summary in one memoised card. The image props are picked
 * out by name and whatever is left goes to the summary, so a new image prop must be named here as
 * well, or it would end up in the summary.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { OfferSummaryProps } from '../molecules/offers/OfferSummary';
import type { ProductImageIlvoProps } from '../molecules/offers/ProductImageIlvo';

export const IlvoOfferRewardCard = memo(function IlvoOfferRewardCard({
  testID,
  imageType,
  productImageUrl,
  leftImageUrl,
  rightImageUrl,
  rightImageResizeMode,
  ...summary
}: ProductImageIlvoProps & OfferSummaryProps): ReactNode {
  const OfferSummary = useMolecule('OfferSummary');
  const ProductImageIlvo = useMolecule('ProductImageIlvo');
  const styles = useOrganismStyles('offerRewardCardStylesCreator');

  // The testID marks the card itself, and both parts derive their own from it, so they can be told
  // apart.
  return (
    <View testID={testID} style={styles.container}>
      <View style={styles.picture}>
        <ProductImageIlvo
          testID={composeTestID(testID, 'productImageIlvo')}
          imageType={imageType}
          productImageUrl={productImageUrl}
          leftImageUrl={leftImageUrl}
          rightImageUrl={rightImageUrl}
          rightImageResizeMode={rightImageResizeMode}
        />
      </View>
      <OfferSummary {...summary} testID={composeTestID(testID, 'offerSummary')} />
    </View>
  );
});
