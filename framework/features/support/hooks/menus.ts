/*
 * Builds the menus of the help and the terms pages from fixed lists of title keys and routes. A
 * shared hook translates the titles and navigates to the route of the pressed item; the exported
 * hooks only choose the list.
 */
import { useMemo } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';

import type { PageMenuItem, PageMenuProps } from '../model/types';

type Pages = [titleKey: string, route: PageMenuItem['route']][];

const HELP_PAGES: Pages = [
  ['helpSupport.contact', 'contactUs'],
  ['helpSupport.delivery', 'deliveryInformation'],
  ['helpSupport.return', 'returnsAndRefunds'],
  ['helpSupport.faq', 'faqs'],
];

const TERMS_PAGES: Pages = [
  ['termsAndConditions.app', 'appTermsAndConditions'],
  ['termsAndConditions.sale', 'saleTermsAndConditions'],
];

/**
 * The list must be a constant outside the component: an array written inline would be new on each
 * render and defeat the memo. Ids count from 1 in list order, so in the help menu contactUs is 1
 * and faqs is 4.
 */
function usePageMenu(pages: Pages): PageMenuProps {
  const navigation = useAppNavigation();
  const { t } = useLocale();

  return useMemo(
    () => ({
      items: pages.map(([titleKey, route], index) => ({
        id: index + 1,
        title: t(titleKey),
        route,
      })),
      onItemPress: ({ route }) => navigation.navigate(route),
    }),
    [pages, navigation, t],
  );
}

export function useHelpSupport(): PageMenuProps {
  return usePageMenu(HELP_PAGES);
}

export function useTermsAndConditions(): PageMenuProps {
  return usePageMenu(TERMS_PAGES);
}

export function useHelpAndSupportLogic() {
  const navigation = useAppNavigation();
  return useMemo(
    () => ({ onHelpAndSupportPress: () => navigation.navigate('helpSupport') }),
    [navigation],
  );
}
