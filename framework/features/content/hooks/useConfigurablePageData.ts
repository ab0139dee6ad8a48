/*
 * Combines the stored state of a content page with the handlers for its blocks: navigation,
 * recommendations, links, retry and refresh. Retry and refresh send the same request data through
 * two different actions, which gives refreshing a loading state of its own.
 */
import { useDispatch, useSelector } from 'react-redux';

import { selectMinConfigurablePageBlocksCount } from '@framework/core/app/selectors';
import type { ConfigurablePageSettings } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import type { AppSliderSlide } from '@framework/services/api/banners.types';

import {
  fetchConfigurablePageStructureRequest,
  refreshConfigurablePageStructureRequest,
} from '../model/actions';
import type { Slide } from '../model/blocks';
import { useDeeplinkHandler } from '../shared/useDeeplinkHandler';
import { usePageState } from './usePageState';

/**
 * The url may be a list, in which case the page state is read for the whole list.
 */
type PageSettings = Omit<ConfigurablePageSettings, 'url'> & { url: string | readonly string[] };

function usePageNavigation(page: string) {
  const navigation = useAppNavigation();
  // `push` opens a screen on top of the page with these blocks, whichever tab it is in, so Back returns.
  const open = navigation.push;

  return {
    onMagazineLinkPress: useStaticCallback(() => open('magazineList', { page })),
    onMagazineItemPress: useStaticCallback((url: string) => open('magazineDetails', { url, page })),
    onAppSliderCtaPress: useStaticCallback((appSliderData: AppSliderSlide) =>
      open('appSliderCtaList', { appSliderData }),
    ),
    handleMultipleCtaNavigation: useStaticCallback((sliderData: Slide) =>
      open('SliderCtaList', { sliderData }),
    ),
    handleSearchBarPress: useStaticCallback(() =>
      navigation.navigate('productSearch', { clearInput: true }),
    ),
  };
}

/** A page and the handlers of its blocks. It loads nothing by itself, only again when asked. */
export function useConfigurablePageData(settings: PageSettings) {
  const dispatch = useDispatch();
  // Taken out of the spread because it goes to the deeplink handler below, and is not returned to
  // the page.
  const { sendBannerClickEvent, ...recommendations } = useHook(
    'useConfigurablePageRecommendations',
  )();
  // Accepts one url or a list: `'a'` and `['a', 'b']` both give `'a'`, and an empty list gives the
  // default. Navigation, retry and refresh use this first url alone.
  const [url = ''] = [settings.url].flat();

  // The url is set after the spread, so a single url replaces a possible list. A layout passed by
  // the caller takes precedence over the one in the settings.
  const requestFor = (layout?: string) => ({
    ...settings,
    url,
    dyPageLayoutChoiceSelectorName: layout ?? settings.dyPageLayoutChoiceSelectorName,
  });

  return {
    ...usePageState(settings.url),
    ...usePageNavigation(url),
    ...recommendations,
    isRefreshing: useRequestLoading(refreshConfigurablePageStructureRequest).loading,
    minConfigurablePageBlocksCount: useSelector(selectMinConfigurablePageBlocksCount),
    onTryAgainPress: useStaticCallback((layout?: string) => {
      dispatch(fetchConfigurablePageStructureRequest(requestFor(layout)));
    }),
    onRefreshPage: useStaticCallback((layout?: string) => {
      dispatch(refreshConfigurablePageStructureRequest(requestFor(layout)));
    }),
    handleDeeplink: useDeeplinkHandler({ sendBannerClickEvent, hasTitledErrors: true }),
  };
}
