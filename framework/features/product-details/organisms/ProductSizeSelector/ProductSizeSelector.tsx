/*
 * Lets the user pick a size from one list or, where sizes come in two parts, from two.
 * `useSizeChoice` keeps the logic: it supplies the lists, the active positions, the press handlers
 * and the stock result, and this component only draws them. Below the lists come an optional note
 * on fit and, once the choice is complete, a chip with the stock status.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useSizeChoice, type SizeChoiceOptions } from './useSizeChoice';

export interface ProductSizeSelectorProps extends SizeChoiceOptions {
  errorTitle?: string;
  onSizeGuidePress?: () => void;
  /**
   * On by default. The chip also waits for a complete choice, so with a second list still open no
   * stock status is shown.
   */
  isStockValidationEnabled?: boolean;
  isSizeGuideVisible?: boolean;
  /**
   * Null, undefined and an empty string all leave the whole line out, including the words about
   * user reviews.
   */
  trueToSizeLabel?: string | null;
  testID?: string;
}

/**
 * Props not named here go to `useSizeChoice` as its options. A new prop that concerns only the
 * display should be taken out by name, or it would end up among them.
 */
export function ProductSizeSelector({
  errorTitle,
  onSizeGuidePress,
  isStockValidationEnabled = true,
  isSizeGuideVisible = true,
  trueToSizeLabel,
  testID,
  ...options
}: ProductSizeSelectorProps): ReactNode {
  const { t } = useLocale();
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const ProductAttributeSelector = useMolecule('ProductAttributeSelector');
  const styles = useOrganismStyles('productSizeSelectorStylesCreator');
  // The second list is rendered only when `additionalSizeList` is set, so its absence means that
  // the first list is the whole choice. Both selectors turn off `hideLessThenTwoItems`, so a list
  // with a single size is not hidden for being short.
  const choice = useSizeChoice(options);

  return (
    <View testID={testID} style={styles.container}>
      <ProductAttributeSelector
        testID={composeTestID(testID, 'mainSizes')}
        items={choice.mainSizeList}
        activeItemIndex={choice.primaryIndex}
        onItemPress={choice.onPrimaryPress}
        columnCount={5}
        minItemWidth="auto"
        hideLessThenTwoItems={false}
        errorTitle={errorTitle}
        titleRight={
          isSizeGuideVisible && (
            <Hyperlink
              testID={composeTestID(testID, 'sizeGuideLink')}
              size="S"
              text={t('products.sizeGuide')}
              onPress={() => onSizeGuidePress?.()}
            />
          )
        }
      />
      {choice.additionalSizeList && (
        <ProductAttributeSelector
          testID={composeTestID(testID, 'additionalSizes')}
          items={choice.additionalSizeList}
          activeItemIndex={choice.secondaryIndex}
          onItemPress={choice.onSecondaryPress}
          minItemWidth={60}
          hideLessThenTwoItems={false}
        />
      )}
      {!!trueToSizeLabel && (
        <Text testID={composeTestID(testID, 'trueToSize')} style={styles.trueToSize}>
          <Text style={styles.trueToSizeLabel}>{trueToSizeLabel}</Text>{' '}
          {t('products.basedOnUserReviews')}
        </Text>
      )}
      {isStockValidationEnabled && choice.isComplete && (
        <View style={styles.stock}>
          <Chips
            testID={composeTestID(testID, 'stock')}
            type={choice.isOutOfStock ? 'informational-negative' : 'informational-positive'}
            title={t(choice.isOutOfStock ? 'products.outOfStock' : 'products.inStock')}
          />
        </View>
      )}
    </View>
  );
}
