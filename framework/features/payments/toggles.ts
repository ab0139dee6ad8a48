import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  components: { organisms: { WidgetCarousel: ['pdpWidgetCarousel', 'cartWidgetCarousel'] } },
};
