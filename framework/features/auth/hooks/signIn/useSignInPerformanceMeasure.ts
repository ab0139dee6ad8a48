/*
 * Times the sign-in page with two measures, both started in the layout effect, before the later
 * passive effect marks the page as rendered; `cancelMetric` abandons both together.
 */
import { useCallback, useEffect, useLayoutEffect } from 'react';

import { useFlowMeasure } from '@framework/features/analytics/shared/useFlowMeasure';

export function useSignInPerformanceMeasure() {
  const page = useFlowMeasure('LoginPage');
  const withPicture = useFlowMeasure('LoginPageWithPicture');

  useLayoutEffect(() => {
    withPicture.start();
    page.start();
  }, [page, withPicture]);
  useEffect(() => page.mark('login_page_rendered'), [page]);

  const cancelMetric = useCallback(() => {
    page.cancel();
    withPicture.cancel();
  }, [page, withPicture]);
  return { cancelMetric };
}
