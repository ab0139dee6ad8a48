/*
 * Collects the start-up state from the store, the request status and the restart marker, and
 * offers the action that starts the app. Dispatching the request drives the selectors read here,
 * and the caller decides when to call it.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { initializeAppRequest } from '@framework/core/app/actions';
import {
  selectAppInitialized,
  selectIsAppMaintenance,
  selectOnboardingCompleted,
  selectUpdateLater,
  selectUpdatesAvailable,
  selectUpdatesMandatory,
} from '@framework/core/app/selectors';
import { useHook, type RootState } from '@framework/core/registry';
import { useDueSteppers } from '@framework/features/onboarding/shared/useDueSteppers';

import { useStartUpRequest } from './useStartUpRequest';

/**
 * A mandatory update wins over a postponement. Available and postponed gives false; available,
 * postponed and mandatory gives true.
 */
const selectUpdateIsRequired = (state: RootState) =>
  selectUpdatesMandatory(state) || (selectUpdatesAvailable(state) && !selectUpdateLater(state));

export function useAppInitialization() {
  const dispatch = useDispatch();
  const useAppRestartState = useHook('useAppRestartState');
  const { appJustRestarted, resetAppRestartState } = useAppRestartState();
  const { showOnboardingStepper, showAppUpdateStepper } = useDueSteppers();
  const initialized = useSelector(selectAppInitialized);
  const { error, isStarting, clearReloadError } = useStartUpRequest();

  // Memoized because useAppAndNavigationInitializer runs it from an effect that depends on its
  // identity.
  const initializeApp = useCallback(() => {
    dispatch(initializeAppRequest());
    // The reported error falls back to the reload's, so an old reload failure would otherwise
    // still show during the new attempt.
    clearReloadError();
  }, [dispatch, clearReloadError]);

  // The restart flag is kept until initialization is done, so that the navigation setup can read
  // it first.
  useEffect(() => {
    if (initialized && appJustRestarted) resetAppRestartState();
  }, [initialized, appJustRestarted, resetAppRestartState]);

  return {
    updateIsRequired: useSelector(selectUpdateIsRequired),
    appIsUnderMaintenance: useSelector(selectIsAppMaintenance),
    onboardingIsCompleted: useSelector(selectOnboardingCompleted),
    appJustRestarted,
    initializeApp,
    appInitState: { initialized, loading: isStarting, error },
    activeIntroSteppers: { onboarding: showOnboardingStepper, whatsNew: showAppUpdateStepper },
  };
}
