/*
 * Joins the actions of the permissions step with its translated texts and passes both to the
 * template.
 */
import { useTemplate } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { usePermissionsRequest } from '../hooks/usePermissionsRequest';

export function PermissionsRequestScreen() {
  const Template = useTemplate('PermissionsRequestTemplate');
  // Imported directly, as this hook has no key in the module's hooks. It has to supply
  // openPrivacyPolicy and onNextPress, which the template requires and nothing else here passes.
  const actions = usePermissionsRequest();
  const { t } = useLocale();

  return (
    <Template
      {...actions}
      enableTrackingTitle={t('permissions_request.enable_tracking_title')}
      allowTrackingText={t('permissions_request.allow_tracking_text')}
      allowPersonalisedOffersText={t('permissions_request.allow_personalised_offers_text')}
      allowNotificationText={t('permissions_request.allow_notification_text')}
      privacyPolicyButtonTitle={t('privacy_policy')}
      buttonTitle={t('button.continue')}
      buttonTestID="Permissions_Request_Continue"
      testID="permissionsRequestTemplate"
    />
  );
}
