/*
 * Shapes for menu and social button data: a pressed menu item is handed whole to one shared
 * handler, while each social button carries its own.
 */
import type { IconName } from '@framework/ui/theme/iconNames';

export interface PageMenuItem {
  id: number;
  title: string;
  route:
    | 'appTermsAndConditions'
    | 'contactUs'
    | 'deliveryInformation'
    | 'faqs'
    | 'returnsAndRefunds'
    | 'saleTermsAndConditions';
}

export interface PageMenuProps {
  items: PageMenuItem[];
  onItemPress: (item: PageMenuItem) => void;
}

export interface SocialButton {
  testID: string;
  network: string;
  /** Absent for a network that the app does not know. */
  icon?: IconName;
  onPress: () => void;
}
