/*
 * Turns the catalogue's answer on returnability into a row for the page and a property for
 * analytics events. Both hooks read it through one helper with three outcomes: returnable, not
 * returnable, or unknown.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { IconFeatureListItemProps } from '@framework/ui/molecules/text/IconFeatureListItem';
import { useTheme } from '@framework/ui/theme/useTheme';

import { selectIsProductReturnable, selectIsReturnSectionVisible } from '../model/selectors';

/** Undefined when the catalogue does not say. */
function useIsReturnable(): boolean | undefined {
  const useEntry = useHook('useProductDetailsSelector');
  const isReturnable = useEntry(selectIsProductReturnable);
  // Both selectors run on every render, as hooks must; the visibility one then decides whether the
  // first answer counts.
  return useEntry(selectIsReturnSectionVisible) ? isReturnable : undefined;
}

export function useProductDetailsOnlineReturns(): {
  returnSection: IconFeatureListItemProps | null;
} {
  const { t } = useLocale();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const isReturnable = useIsReturnable();

  return useMemo(() => {
    // Compared with undefined and not tested for truth, because false still earns a row, with the
    // error icon and the ineligible text.
    if (isReturnable === undefined) return { returnSection: null };
    return {
      returnSection: {
        icon: { name: isReturnable ? 'Confirmation' : 'Error', color: colors.icons.default },
        title: t(isReturnable ? 'products.eligibleReturns' : 'products.ineligibleReturns'),
        hyperlinkText: t('products.learnMore'),
        onHyperlinkPress: () => navigation.navigate('returnsAndRefunds'),
        testID: 'isReturnable',
      },
    };
  }, [isReturnable, colors, navigation, t]);
}

export function useProductDetailsOnlineReturnsAnalytics(): {
  returnEligibilityEventProp: { returneligibility?: boolean };
} {
  const returneligibility = useIsReturnable();
  // Unknown leaves the key out, while false is sent as false.
  return {
    returnEligibilityEventProp: returneligibility === undefined ? {} : { returneligibility },
  };
}
