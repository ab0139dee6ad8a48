/*
 * Drives the screen that asks for an app update: it tells whether the update is mandatory and
 * handles both answers. "Now" opens the marketplace and reports the versions, while "later" only
 * records the choice in the store.
 */
import { useDispatch, useSelector } from 'react-redux';

import { setUpdateLater } from '@framework/core/app/actions';
import {
  selectCurrentAppVersion,
  selectMandatoryAppVersion,
  selectUpdatesMandatory,
} from '@framework/core/app/selectors';
import { sendCrashlyticsEvent } from '@framework/services/crashlytics/actions';
import { useCrashlyticService, useUpdateService } from '@framework/services/hooks';

export function useAppUpdateScreenLogic() {
  const dispatch = useDispatch();
  const { openApplicationMarketplace } = useUpdateService();
  const crashlytics = useCrashlyticService();
  const currentAppVersion = useSelector(selectCurrentAppVersion);
  const mandatoryAppVersion = useSelector(selectMandatoryAppVersion);

  return {
    isMandatory: useSelector(selectUpdatesMandatory),
    onPressUpdateNow: () => {
      // Opening is not awaited, so the event below goes out whether or not the marketplace
      // appears. A rejection is logged rather than left unhandled.
      openApplicationMarketplace().catch((error: unknown) => crashlytics.log(error));
      dispatch(
        sendCrashlyticsEvent({
          message: 'Force update',
          extra: { currentAppVersion, mandatoryAppVersion },
          level: 'log',
          fingerprint: ['ForceUpdate'],
        }),
      );
    },
    onPressUpdateLater: () => {
      dispatch(setUpdateLater());
    },
  };
}
