/*
 * Lays out the part of the product page that follows the pictures. The product card is rendered
 * directly, while the purchase benefits, description, reviews, social feed, recommendations and
 * VAT note go inside BelowTheFold. The components share one props object, which is passed down
 * whole and read where needed. Most blocks check their own data first and leave no gap in the page
 * when it is missing.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';
import { BelowTheFold } from '@framework/ui/atoms/BelowTheFold';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { Text } from '@framework/ui/atoms/Text';

import { IconFeaturesList } from './IconFeaturesList';
import { ProductDetailList } from './ProductDetailList';
import { ProductDetailRecommendations } from './ProductDetailRecommendations';
import type { ProductDetailTemplateProps } from './types';

function Card({ data, ...props }: ProductDetailTemplateProps): ReactNode {
  const ProductDetailsCard = useOrganism('ProductDetailsCard');
  // The position of the variant selector has separate flags for beauty and other products, so
  // switching one on leaves the other group unchanged.
  const isVariantSelectorOnTop = useIsFeatureEnabled([
    data.isBeautyProduct ? 'pdpBeautyVariantSelectorOnTop' : 'pdpVariantSelectorOnTop',
  ]);

  // Receives the position of a swatch, not a product, so the index must refer to the same
  // styleRelatedProductsItems array that the card was given. An index outside the array gives
  // undefined and is ignored by the same check as a missing code.
  const selectColour = useStaticCallback((index: number) => {
    const colour = data.styleRelatedProductsItems[index];
    // A list card's swatches stand in without a code until the details arrive.
    if (!colour?.productCode) return;
    // A beauty product changes its product code and variant together, with the current styleCode
    // as the second argument. The return ends the handler here, so onStyleRelatedProductSelect is
    // not called for beauty products.
    if (data.isBeautyProduct)
      return props.setProductCodeWithVariantCode(colour.productCode, data.styleCode);
    // For other products the new code is set first, and then the whole colour item is reported
    // through onStyleRelatedProductSelect.
    props.setProductCode(colour.productCode);
    props.onStyleRelatedProductSelect(colour);
  });

  return (
    <ProductDetailsCard
      key={String(props.loading)}
      testID="productDetailsCard"
      product={data}
      selectStyleRelatedProduct={selectColour}
      isVariantSelectorOnTop={isVariantSelectorOnTop}
      allSizesOutOfStock={props.allVariantsOutOfStock}
      shortDescriptionInfo={props.shortDescriptionInfo}
      isLoading={props.loading}
      productNameCustomStyle={props.productNameCustomStyle}
      productDetailsAttributeRef={props.productDetailsAttributeRef}
      onProductDetailsAttributeLayout={props.onProductDetailsAttributeLayout}
      onPromotionPress={props.onPromotionPress}
      onSharePress={props.onShare}
      isShareDisabled={props.loading}
    />
  );
}

/** What comes with a purchase, which a product in preview has no use for. */
function PurchaseBenefits({
  freeGiftProps: gift,
  ...props
}: ProductDetailTemplateProps): ReactNode {
  // The loading flag is needed beside the points, because the points row must also appear before a
  // value is known.
  const { ilvoPoints, isIlvoPointsLoading } = props;
  const { t } = useLocale();
  const IlvoInformation = useMolecule('IlvoInformation');
  const OfferCard = useMolecule('OfferCard');
  const PlendorInformation = useOrganism('PlendorInformation');
  const styles = useTemplateStyles('productDetailStylesCreator');

  // The double negation matters for the numeric values: a bare 0 before && would be rendered as
  // text outside a Text element, which React Native rejects. With ilvoPoints at 0 the row is shown
  // while loading and disappears once loading ends; with 50 it stays. An account marked as new
  // gets the row without the learn-more text.
  return (
    <>
      {gift.freeGiftData && (
        <OfferCard
          testID="freeGift"
          type="line"
          item={gift.freeGiftData}
          imageUrl={gift.imageUrl}
          primaryText={gift.primaryText}
          secondaryText={gift.secondaryText}
          containerStyle={styles.freeGiftContainer}
          onPress={gift.onPress}
        />
      )}
      {!!props.plendorPoints && (
        <PlendorInformation
          testID="plendorInformation"
          plendorPoints={props.plendorPoints}
          onReadMorePress={props.handleReadMorePress}
        />
      )}
      {(!!ilvoPoints || isIlvoPointsLoading) && (
        <View style={styles.ilvoView}>
          <IlvoInformation
            testID="IlvoInformation"
            text={t('ilvoInformation.earn', { ilvoPoints, count: ilvoPoints })}
            learnMoreText={props.isNewIlvoAccount ? undefined : t('ilvoInformation.learnMore')}
            isIlvoPointsLoading={isIlvoPointsLoading}
            onPressLearnMore={props.onPressLearnMore}
          />
        </View>
      )}
      <IconFeaturesList data={props.deliveryShippingMethodsData} loading={props.loading} />
    </>
  );
}

/**
 * Decides which sections follow the card and in what order. The purchase benefits, reviews and
 * social feed each sit in a QuietBoundary of their own, whose subject is the data that the section
 * depends on.
 */
function FurtherSections(props: ProductDetailTemplateProps): ReactNode {
  const { shortDescriptionInfo: summary, isPreviewDisplayMode } = props;
  const { t } = useLocale();
  const ProductDescriptionCard = useOrganism('ProductDescriptionCard');
  const SocialProofCard = useOrganism('SocialProofCard');
  const styles = useTemplateStyles('productDetailStylesCreator');
  // This flag affects the labels alone: when it is off, the description card still appears and
  // gets an empty label list.
  const showsLabels = useIsFeatureEnabled(['pdpCollectionLabelsInShortDescriptionBlock']);
  const hasLargeCards = useIsFeatureEnabled(['pdpLargeRecommendationsSize']);

  // Preview mode removes the benefits here, while the detail list stays and receives the flag
  // itself. Null review figures become undefined before they are passed on, so a rating of 0 is
  // kept as 0. The recommendations need no check at this level, since that component handles both
  // loading and empty lists.
  return (
    <>
      {!isPreviewDisplayMode && (
        <QuietBoundary subject={props.data}>
          <PurchaseBenefits {...props} />
        </QuietBoundary>
      )}
      {!!summary?.description && (
        <ProductDescriptionCard
          description={summary.description}
          collectionLabels={showsLabels ? summary.collectionLabels : []}
        />
      )}
      <QuietBoundary subject={props.productReviewData}>
        <ProductDetailList
          rating={props.productReviewData?.averageRating ?? undefined}
          reviews={props.productReviewData?.totalReviewsCount ?? undefined}
          onProductReviewPress={props.onProductReviewPress}
          isPreviewDisplayMode={isPreviewDisplayMode}
          onProductDetailItemPress={props.onProductDetailItemPress}
        />
      </QuietBoundary>
      {props.instagramFeedProductMedia.length > 0 && (
        <QuietBoundary subject={props.instagramFeedProductMedia}>
          <SocialProofCard
            testID="instagramBlock"
            data={props.instagramFeedProductMedia}
            listProps={props.instagramFeedMediaListProps}
            title={t('instagramBlock.title')}
            description={t('instagramBlock.text')}
            buttonText={t('instagramBlock.buttonText')}
            onButtonPress={props.onInstagramViewAllStylesPress}
            onImagePress={props.onInstagramImagePress}
            containerStyle={styles.instagramBlockContainer}
            textContainerStyle={styles.instagramBlockTextContainer}
            carouselContentContainerStyle={styles.instagramBlockCarouselContentContainer}
          />
        </QuietBoundary>
      )}
      <ProductDetailRecommendations
        size={hasLargeCards ? 'L' : 'S'}
        recommendations={props.recommendations}
        isRecommendationsLoading={props.isRecommendationsLoading}
        favoriteProductsCodes={props.favoriteProductsCodes}
        onRecommendationProductPress={props.onRecommendationProductPress}
        onAddToFavoritesPress={props.toggleProductInFavorites}
        onAddToBagPress={props.onAddToBagPress}
        getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
      />
      {!!props.vatInfo && (
        <View style={styles.vatContainer}>
          <Text style={styles.vatText}>{props.vatInfo}</Text>
        </View>
      )}
    </>
  );
}

/** Everything below the pictures. */
export function ProductDetailSections(props: ProductDetailTemplateProps): ReactNode {
  // Card stays outside BelowTheFold, so it does not depend on when that wrapper shows its
  // children.
  return (
    <>
      <Card {...props} />
      <BelowTheFold>
        <FurtherSections {...props} />
      </BelowTheFold>
    </>
  );
}
