/*
 * Feeds the error screen from the failed link in the route's params and tracks whether a retry is
 * running. The retry sends the same link and title through `handleUrl` again.
 */
import { useState } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useLinkingService } from '@framework/services/hooks';

export function useDeeplinkErrorScreenData() {
  const { error, deeplinkURL, title } = useRouteParams('deeplinkErrorScreen') ?? {};
  const { handleUrl } = useLinkingService();
  const [isOpening, setIsOpening] = useState(false);

  async function tryAgain(url: string) {
    setIsOpening(true);
    await handleUrl({ url, title });
    setIsOpening(false);
  }

  return {
    isOpening,
    errorText: { text: '', title, originalError: error },
    onTryAgainPress() {
      // A failure recorded without a link leaves nothing to retry, so the press does nothing.
      if (deeplinkURL) void tryAgain(deeplinkURL);
    },
  };
}
