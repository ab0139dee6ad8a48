import { useRef } from 'react';
import { useStore } from 'react-redux';

import { setIsPreviewForContentTeamEnabled } from '@framework/core/app/actions';
import { selectIsContentPreviewVisible } from '@framework/core/app/selectors';
import { versionTouchCountForPreview } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RootState } from '@framework/core/registry';
import {
  selectIsUserAuthorized,
  selectIsUserBelongToContentTeam,
} from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

/** The hidden gesture that shows the content team campaigns which are not public yet. */
export function useContentTeamPreviewToggleLogic({ show }: Pick<SnackbarController, 'show'>) {
  const store = useStore<RootState>();
  const { t } = useLocale();
  const presses = useRef(0);

  const onAppVersionPress = useStaticCallback(() => {
    const state = store.getState();
    presses.current += 1;
    if (presses.current !== versionTouchCountForPreview || !selectIsUserAuthorized(state)) return;

    const isMember = selectIsUserBelongToContentTeam(state);
    store.dispatch(setIsPreviewForContentTeamEnabled(isMember));
    if (!isMember || selectIsContentPreviewVisible(state)) return;
    show(confirmation(t('settings.contentTeamPreviewEnabled')));
  });

  return { onAppVersionPress };
}
