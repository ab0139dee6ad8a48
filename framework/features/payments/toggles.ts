/*
 * Ties the WidgetCarousel organism to its product page and cart toggles.
 */
import type { ToggleConfig } from '@framework/core/toggles/types';

export const pdpAndCartWidgetCarousel: ToggleConfig = {
  components: { organisms: { WidgetCarousel: ['pdpWidgetCarousel', 'cartWidgetCarousel'] } },
};
