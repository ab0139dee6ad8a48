/*
 * Renders the account home by looking up its template, views and hooks in the registry and merging
 * the hooks' results into the template's props. The loading flag stays here and drives the
 * suspense view. The membership data is spread after the account data, so it wins wherever both
 * carry the same name.
 */
import { useEffect, type ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import {
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';

export function MyAccountScreen(): ReactNode {
  const MyAccountTemplate = useTemplate('MyAccountTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const LoadingView = useMolecule('LoadingView');
  const styles = useTemplateStyles('myAccountStylesCreator');

  const { loading, ...account } = useHook('useMyAccount')(useRouteParams('myAccountHome')?.message);
  const membershipModal = useHook('useMembershipModalData')();
  useHook('useMyAccountNavigationHeader')();

  // For the dot on the bell.
  const { fetchNotificationInbox } = useHook('useNotificationInbox')();
  // Fetches on mount and again whenever the function changes identity, so the hook has to return a
  // stable one. React treats whatever the function returns as the effect's clean-up.
  useEffect(fetchNotificationInbox, [fetchNotificationInbox]);

  return (
    <SuspenseView
      testID="myAccount-suspense"
      cover
      loading={loading}
      loadingView={<LoadingView style={styles.loading} />}
    >
      <MyAccountTemplate {...account} {...membershipModal} />
    </SuspenseView>
  );
}
