import type { RequestRef } from '@framework/core/requests/requestKey';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import type { Geometry } from '@framework/services/api/outside/geolocation.types';
import { useLocale } from '@framework/services/hooks';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { toMapLocation } from '../model/geocoding';
import type { MapLocation } from '../model/types';

/**
 * When a picked place cannot be found, the map stays where it was, so the shopper must be told. The map
 * provider can also report this in a successful answer.
 */
export function useFoundPlace<Answer>(
  request: RequestRef<Answer>,
  pick: (answer: Answer) => { geometry?: Geometry } | undefined,
  onFound: (place: MapLocation) => void,
): void {
  const { t } = useLocale();

  useOnRequestSuccess(request, (answer) => {
    const place = toMapLocation(pick(answer));
    if (place) onFound(place);
    else tellAnywhere(failure(t('common.errors.default.text')));
  });
  useOnRequestError(request, '', ({ text }) => tellAnywhere(failure(text)));
}
