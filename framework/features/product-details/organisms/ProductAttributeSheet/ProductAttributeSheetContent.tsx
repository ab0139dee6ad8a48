/*
 * Lets the shopper choose a size and confirm it with the button in the bottom bar.
 * ProductSizeSelector reports each choice through onChange, chosenIndex keeps it, and the button
 * hands it to onPressAddToBag. Size system tabs above the sizes change their labels, not the index
 * that is confirmed. When a confirmation fails, an error view takes over and its button sends the
 * kept index again.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import {
  useAtom,
  useHook,
  useMolecule,
  useOrganism,
  useOrganismStyles,
} from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useLocale } from '@framework/services/hooks';
import type { ButtonProps } from '@framework/ui/atoms/buttons/Button';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { SizeSystemProps } from '../../hooks/useProductSizeSystems';
import { getSizeTabsStyle } from '../../shared/sheetSizes';
import type { ProductSizeSelectorProps } from '../ProductSizeSelector/ProductSizeSelector';

/**
 * The omitted props are not for the caller to set: the starting index, the change handler and the
 * size system label are supplied below.
 */
export interface ProductAttributeSheetContentProps extends Omit<
  ProductSizeSelectorProps,
  'sizeItemIndex' | 'onChange' | 'errorTitle' | 'selectedSizeSystemLabel'
> {
  initialActiveIndex?: number | null;
  onPressAddToBag: (index: number) => void;
  onSizeChange?: (index: number) => void;
  actionButtonTitle?: string;
  loading?: boolean;
  safeAreaBottom?: boolean;
  headerComponent?: ReactNode;
  footerComponent?: ReactNode;
  isCTAIconVisible?: boolean;
  /** Replaces the sizes by an error view, whose button confirms the chosen size again. */
  errorTexts?: ErrorTexts | null;
  bottomBarButtonType?: Partial<ButtonProps>;
  sizeSystemProps?: SizeSystemProps;
}

function ConfirmError({ onRetry }: { onRetry: () => void }): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const TextHeading = useAtom('TextHeading');
  const styles = useOrganismStyles('productAttributeSheetStylesCreator');

  return (
    <View style={styles.error}>
      <TextHeading
        variant="h3"
        text={t('error_view.other_errors_title')}
        textStyle={styles.errorTitle}
      />
      <Text style={styles.errorText}>{t('error_view.other_errors_text')}</Text>
      <View>
        <Button type="secondary" size="small" text={t('error_view.try_again')} onPress={onRetry} />
      </View>
    </View>
  );
}

export function ProductAttributeSheetContent(props: ProductAttributeSheetContentProps): ReactNode {
  const { optionSet, initialActiveIndex, isCTAIconVisible = true, sizeSystemProps, testID } = props;
  const BottomBar = useMolecule('BottomBar');
  const TabCarousel = useMolecule('TabCarousel');
  const ProductSizeSelector = useOrganism('ProductSizeSelector');
  const styles = useOrganismStyles('productAttributeSheetStylesCreator');
  const { spacing } = useTheme();
  // Without size systems the list is empty, so no tabs are drawn and the selector gets an
  // undefined label.
  const { sizeSystemLabels = [], selectedSystemIndex = 0 } = sizeSystemProps ?? {};

  // Null becomes undefined, so a single value stands for no choice, and index 0 remains a real
  // one.
  const [chosenIndex, setChosenIndex] = useState(initialActiveIndex ?? undefined);
  // Follows a new index from the parent, which replaces what the shopper has chosen so far.
  useUpdateEffect(() => setChosenIndex(initialActiveIndex ?? undefined), [initialActiveIndex]);

  // An undefined index means that the choice is not complete. It clears the kept index and so
  // disables the button, but the parent is not told.
  function onChange(index?: number) {
    setChosenIndex(index);
    if (index !== undefined) props.onSizeChange?.(index);
  }
  const confirm = useStaticCallback(() => {
    if (chosenIndex !== undefined) props.onPressAddToBag(chosenIndex);
  });

  // The button is enabled only if the chosen option exists and its disabled flag is exactly false;
  // a missing flag or an index outside the options keeps it disabled. The hook comes from the
  // registry and has to run before the early return below, so that the order of hooks stays the
  // same.
  const buttonProps = useHook('useProductAttributesSheetButtonProps')({
    onPress: confirm,
    disabled: chosenIndex === undefined || optionSet[chosenIndex]?.disabled !== false,
    text: props.actionButtonTitle,
    icon: isCTAIconVisible ? 'Bag' : undefined,
    loading: props.loading,
    testID: composeTestID(testID, 'confirmButton'),
  });

  // An error without a chosen size has nothing to confirm again, so the sizes stay.
  if (props.errorTexts && chosenIndex !== undefined) return <ConfirmError onRetry={confirm} />;

  // The values in bottomBarButtonType are spread last and override those of the hook, the handler
  // and the disabled flag included.
  return (
    <View testID={testID}>
      {props.headerComponent}
      {sizeSystemLabels.length > 0 && (
        <TabCarousel
          testID={composeTestID(testID, 'sizeSystems')}
          items={sizeSystemLabels}
          selectedTabIndex={selectedSystemIndex}
          onTabIndexChange={sizeSystemProps?.onSizeSystemSelect}
          tabStyle={getSizeTabsStyle(sizeSystemLabels.length, spacing.x3)}
        />
      )}
      <View style={styles.sizes}>
        <ProductSizeSelector
          {...props}
          testID={composeTestID(testID, 'sizeSelector')}
          sizeItemIndex={initialActiveIndex}
          selectedSizeSystemLabel={sizeSystemLabels[selectedSystemIndex]}
          onChange={onChange}
        />
      </View>
      {props.footerComponent}
      <BottomBar
        primaryButtonProps={{ ...buttonProps, ...props.bottomBarButtonType }}
        safeAreaBottom={props.safeAreaBottom}
      />
    </View>
  );
}
