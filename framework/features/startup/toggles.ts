/*
 * Makes two start-up sagas depend on feature flags, keyed by saga name.
 */
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    disablePreviewForContentTeamSaga: { flags: ['contentTeamPreview'] },
    initializeDyApiTokens: { flags: ['dyApi'] },
  },
};
