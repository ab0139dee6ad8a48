/*
 * Gives the page for a failed review its error icon, over any iconName the caller passes.
 */
import { memo } from 'react';

import { templateMap } from '@framework/assembly/lateTables';
import type { Overrides } from '@framework/assembly/overrides';

export const reviewsOverrides: Overrides = {
  customTemplateMap: {
    ReviewSubmissionFailureTemplate: memo(function ReviewSubmissionFailureTemplate(props) {
      return <templateMap.ReviewSubmissionFailureTemplate {...props} iconName="ZUR Error" />;
    }),
  },
};
