/*
 * Ties the content feature's components, hooks and sagas to the flags they depend on. Where a
 * caller needs a result although the flag is off, the entry supplies an idle one: empty data and
 * handlers that do nothing.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

/**
 * The idle hook results are read like real ones. A field added to such a hook's result belongs
 * here too, or callers find it undefined while the flag is off.
 */
export const toggles: ToggleConfig = {
  components: {
    organisms: { HomeTabCarousel: ['superCategories'], MagazinePreview: ['magazines'] },
  },
  hooks: {
    useConfigurationPageSuperCategoriesData: {
      flags: ['superCategories'],
      defaultReturnValue: {
        loading: false,
        errorTexts: null,
        tabImages: [],
        tabLabels: [],
        selectedRootCategoryIndex: 0,
        configurableHomeScreenBySuperCategoriesSettings: null,
        handleRootCategoryTabIndexChange: noop,
        updateCategoriesList: noop,
      },
    },
    useContentTeamPreviewToggleLogic: {
      flags: ['contentTeamPreview'],
      defaultReturnValue: { onAppVersionPress: noop },
    },
    useMagazineDetailsData: {
      flags: ['magazines'],
      defaultReturnValue: {
        magazineDetails: null,
        isMagazineDetailsLoading: false,
        magazineDetailsErrorTexts: null,
        onTryAgainPress: noop,
      },
    },
  },
  sagas: {
    fetchDataByDyApiSaga: { flags: ['dyApi'], defaultReturnValue: null },
    fetchInstagramFeedBlockSaga: { flags: ['olapic'], defaultReturnValue: null },
    fetchMagazineDataSaga: { flags: ['magazines'], defaultReturnValue: null },
    fetchMagazineDetailsSaga: { flags: ['magazines'] },
    fetchMagazineItemsSaga: { flags: ['magazines'] },
  },
};
