/**
 * Page addresses and settings for screens whose content is configured elsewhere. The home screen
 * names a fetch type and brings a block of its own, while the three size screens are built by
 * `layoutPage`, which leaves the fetch type empty and names a layout selector instead. All of them
 * share the shape `ConfigurablePageSettings`.
 */
export const homeCategoriesPageLayoutPrefix = 'home-';
export const CATEGORIES_EGIFT_DEFAULT_PAGE_URL = 'egift';
export const VIEW_ALL_PRODUCTS_DY_PAGE_NAME = 'View All';
/** Presses on the app version that give the content team its preview. */
export const versionTouchCountForPreview = 5;

export interface ConfigurablePageSettings {
  url: string;
  dyRecommendationsFetchType: string;
  dyPageLayoutChoiceSelectorName?: string;
  /** Appended to the page's own blocks. */
  customBlocks?: { originType: 'magazine'; data: null }[];
}

/**
 * The url is written out in full, so a change to `homeCategoriesPageLayoutPrefix` doesn't reach
 * it.
 */
export const configurableHomeScreenSettings: ConfigurablePageSettings = {
  url: 'home-0',
  dyRecommendationsFetchType: 'HOMEPAGE',
  customBlocks: [{ originType: 'magazine', data: null }],
};

const layoutPage = (url: string, selector: string): ConfigurablePageSettings => ({
  url,
  dyRecommendationsFetchType: '',
  dyPageLayoutChoiceSelectorName: selector,
});

export const sizeGuideScreenSettings = layoutPage('/size-guide', 'SIZE_GUIDE_PAGE_LAYOUT');
export const findBraSizeScreenSettings = layoutPage('/calc-my-size', 'CALC_MY_SIZE_PAGE_LAYOUT');
/**
 * Has the same selector as `findBraSizeScreenSettings`; only the url tells the two apart.
 */
export const evaluateBandScreenSettings = layoutPage(
  '/evaluate-my-size',
  'CALC_MY_SIZE_PAGE_LAYOUT',
);
