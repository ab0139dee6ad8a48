import { flushPersistedState } from '@framework/core/store/instance';
import { injectRestartService } from '@framework/services/inject';

/** The locale and the state's language are stored apart; both must be there for the next start. */
export async function restartWhenStored(localeStored: Promise<void>) {
  await Promise.all([localeStored, flushPersistedState()]);
  await injectRestartService().restart();
}
