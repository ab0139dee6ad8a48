/*
 * Connects the benefit screens to their hooks and templates: the list, the details, the QR codes
 * and an information page. Each screen takes its data and handlers from a hook and hands them to a
 * template found in the registry, so the layout lives elsewhere.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useBenefitQRCodes } from '../hooks/qrCodes';

export function MyBenefitsScreen(): ReactNode {
  const MyBenefitsTemplate = useTemplate('MyBenefitsTemplate');
  const { benefits, onChangeTab, ...list } = useHook('useMyBenefits')();
  return <MyBenefitsTemplate {...list} data={benefits} setBenefitsTabIndex={onChangeTab} />;
}

export function BenefitDetailsScreen(): ReactNode {
  const { t } = useLocale();
  const BenefitDetailTemplate = useTemplate('BenefitDetailTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  // Loading, errors and retry stay with SuspenseView; the rest goes to the template, whose props
  // leave those three out.
  const { benefitDetails, loading, errorTexts, onTryAgainPress, ...actions } =
    useHook('useBenefitDetails')();
  useHook('useHeaderNavigationOptions')({
    navigation: useAppNavigation(),
    navigationTitle: t('navigation.myBenefits'),
  });

  return (
    <SuspenseView loading={loading} error={errorTexts} onTryAgainPress={onTryAgainPress}>
      {benefitDetails && <BenefitDetailTemplate {...actions} benefitDetails={benefitDetails} />}
    </SuspenseView>
  );
}

export function BenefitQRCodesScreen(): ReactNode {
  const BenefitQRCodesTemplate = useTemplate('BenefitQRCodesTemplate');
  const { benefitDetails, onDonePress } = useBenefitQRCodes();
  // Without a benefit the expression yields that empty value itself, and React draws nothing.
  return (
    benefitDetails && (
      <BenefitQRCodesTemplate benefitDetails={benefitDetails} onDonePress={onDonePress} />
    )
  );
}

export function MyBenefitsInfoScreen(): ReactNode {
  const WebViewTemplate = useTemplate('WebViewTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { benefitUrl, isLoading, ...loadEvents } = useHook('useMyBenefitsInfo')();
  // Returns only after the hooks have run, so a url that appears later does not change their
  // order.
  if (!benefitUrl) return null;

  // The web view receives the load events itself, so it has to be mounted for its loading to be
  // reported as finished.
  return (
    <SuspenseView loading={isLoading} cover filledBackground loaderSize="big">
      <WebViewTemplate
        {...loadEvents}
        source={{ uri: benefitUrl }}
        androidLayerType="hardware"
        disableScrollableContainer={false}
      />
    </SuspenseView>
  );
}
