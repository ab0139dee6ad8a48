/*
 * Ties the photo feed's components, hooks and sagas to feature flags and gives the idle values
 * that stand in for their results. There are two configurations, so that reporting a photo can be
 * switched apart from the feed itself. The idle values have the fields that screens and templates
 * read, with empty lists and handlers that do nothing.
 */
import type { Flag } from '@framework/core/toggles/flags';
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleProductListAnalytics } from '@framework/features/analytics/shared/idle';
import { idleSnackbar } from '@framework/ui/hooks/idle';

/**
 * Flag for the feed's own entries. One hook below, useInstagramFeedExploringStyleReview, depends
 * on productReview instead.
 */
const flags: Flag[] = ['olapic'];
const reportFlags: Flag[] = ['olapicReportMedia'];

/**
 * Two block hooks share this one object, so treat it as read-only: a change made through one would
 * show in the other.
 */
const emptyBlock = {
  data: [],
  listProps: {},
  onInstagramFeedImagePress: noop,
  onInstagramFeedViewAllStylesPress: noop,
};

/**
 * A default has to keep up with its hook: a field that a template reads, such as data.length in
 * the media template, would fail if it were missing here. The loading flags are false and the
 * errors null, so SuspenseView is told neither to wait nor to show an error. The header hooks have
 * no default because their screens ignore what they return.
 */
export const olapicFeatureToggleConfig: ToggleConfig = {
  components: {
    organisms: { SocialProofCard: flags },
    templates: {
      InstagramFeedCategoryTemplate: flags,
      InstagramFeedCategoriesMediaTemplate: flags,
      InstagramFeedExploringStyleTemplate: flags,
    },
  },
  hooks: {
    useConfigurablePageInstagramFeedLogic: { flags, defaultReturnValue: emptyBlock },
    useProductCategoriesInstagramFeedLogic: { flags, defaultReturnValue: emptyBlock },
    useProductInstagramFeedData: {
      flags,
      defaultReturnValue: {
        instagramFeedProductMedia: [],
        instagramFeedMediaListProps: {},
        onInstagramImagePress: noop,
        onInstagramViewAllStylesPress: noop,
      },
    },
    useInstagramFeedCategoryHeader: { flags },
    useInstagramFeedCategoryData: {
      flags,
      defaultReturnValue: {
        categoriesList: [],
        isLoading: false,
        errorTexts: null,
        getInstagramFeedCategory: () => undefined,
        onPrivacyPolicyLinkPress: noop,
        onCategoryPress: noop,
      },
    },
    useInstagramFeedCategoriesMediaScreenHeader: { flags },
    useInstagramFeedCategoriesMediaScreenData: {
      flags,
      defaultReturnValue: {
        data: [],
        categories: [],
        listProps: {},
        isInitialLoading: false,
        error: null,
        onTryAgainPress: noop,
        onCategoryPress: noop,
        onImagePress: noop,
      },
    },
    useInstagramFeedExploringStyleHeader: { flags },
    useInstagramFeedExploringStyleLogic: {
      flags,
      defaultReturnValue: {
        data: [],
        activeIndex: 0,
        reflectedProducts: [],
        uploaderName: '',
        favoriteProductsCodes: [],
        favoritesSnackBarProps: idleSnackbar,
        productListAnalyticsHandlers: idleProductListAnalytics,
        toggleProductInFavorites: noop,
        onActiveMediaChange: noop,
        onInstagramFeedReportPhotoPress: noop,
        onProductPress: noop,
      },
    },
    useInstagramFeedExploringStyleReview: { flags: ['productReview'] },
  },
  sagas: {
    fetchCustomerIdIfNeeded: { flags, defaultReturnValue: '' },
    fetchOlapicCustomerDataSaga: { flags },
    fetchOlapicMediaSaga: { flags, defaultReturnValue: null },
    fetchOlapicCategoryMediaSaga: { flags, defaultReturnValue: null },
    fetchOlapicProductMediaSaga: { flags },
    fetchOlapicCategoriesSaga: { flags },
    fetchOlapicMediaOfCategorySaga: { flags },
  },
};

/**
 * The report button is switched by the same flag as the form it leads to. Leave formik out of the
 * default value, because the report screen takes its absence as the sign to draw nothing. With a
 * formik in it, the screen would go on to draw the template.
 */
export const olapicReportMediaFeatureToggleConfig: ToggleConfig = {
  components: {
    molecules: { InstagramFeedReportPhotoButton: reportFlags },
    templates: {
      InstagramFeedReportPhotoTemplate: reportFlags,
      InstagramFeedReportPhotoSuccessTemplate: reportFlags,
    },
  },
  hooks: {
    useInstagramFeedReportPhoto: {
      flags: reportFlags,
      defaultReturnValue: {
        onReportPress: noop,
        isReportSending: false,
        isReportButtonDisabled: false,
        errorSnackBarProps: idleSnackbar,
      },
    },
  },
  sagas: { reportOlapicMediaSaga: { flags: reportFlags } },
};
