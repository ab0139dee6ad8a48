/*
 * Gives each content page its own screen by passing a page name to InformationPage, which does the
 * loading. The one-line screens use its default view, while AboutScreen passes a function that
 * draws the loaded page together with links and social buttons.
 */
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

import { InformationPage } from '../shared/InformationPage';

export const PrivacyPolicyScreen = () => <InformationPage name="privacyPolicy" />;
export const AppTermsAndConditionsScreen = () => <InformationPage name="termsAndConditions" />;
export const SaleTermsAndConditionsScreen = () => <InformationPage name="termsAndConditionsSale" />;
export const DeliveryInformationScreen = () => <InformationPage name="deliveryInformation" />;
export const FaqsScreen = () => <InformationPage name="faqs" />;

export function AboutScreen(): ReactNode {
  const AboutTemplate = useTemplate('AboutTemplate');
  // Both hooks run here and not in the function below, because InformationPage calls that function
  // during its own render and not as a component.
  const links = useHook('useAboutData')();
  const { socialButtons } = useHook('useSocialLinks')();

  return (
    <InformationPage name="aboutUs">
      {({ html, css, onWebviewNavigationHandle }) => (
        <AboutTemplate
          {...links}
          socialButtons={socialButtons}
          html={html}
          css={css}
          onWebviewNavigationHandle={onWebviewNavigationHandle}
        />
      )}
    </InformationPage>
  );
}
