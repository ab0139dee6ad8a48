import { useRouteParams } from '@framework/core/navigation/hooks';
import { useLinkingService } from '@framework/services/hooks';

export function useDeeplinkErrorScreenData() {
  const { error, deeplinkURL, title } = useRouteParams('deeplinkErrorScreen') ?? {};
  const { handleUrl } = useLinkingService();

  return {
    errorText: { text: '', title, originalError: error },
    onTryAgainPress() {
      if (deeplinkURL) void handleUrl({ url: deeplinkURL, title });
    },
  };
}
