/*
 * Holds the screens for signing in, joining and being welcomed. Each takes its state from a
 * registered hook and passes it to a template, with the form going through Formik's context. The
 * sign-in form is shared: it fills a screen of its own and also serves as the second tab of the
 * join screen.
 */
import { FormikProvider } from 'formik';
import { useState, type ReactNode } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import {
  useAtom,
  useHook,
  useMolecule,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useJoinIlvoNavigationHeader } from '../hooks/signIn/navigation';
import { useSignInWithIlvo } from '../hooks/signIn/useSignInWithIlvo';

function SignInForm({ form, loading, ...fields }: ReturnType<typeof useSignInWithIlvo>): ReactNode {
  const Template = useTemplate('SignInWithIlvoTemplate');
  return (
    <FormikProvider value={form}>
      <Template {...fields} isLoading={loading} />
    </FormikProvider>
  );
}

export function SignInWithIlvoScreen(): ReactNode {
  return <SignInForm {...useHook('useSignInWithIlvo')()} />;
}

/**
 * These are positions in the carousel's items, so they must follow the order of the labels given
 * there.
 */
const JOIN_TAB = 0;
const SIGN_IN_TAB = 1;

export function JoinIlvoScreen(): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const TabCarousel = useMolecule('TabCarousel');
  const JoinIlvoTemplate = useTemplate('JoinIlvoTemplate');
  const styles = useTemplateStyles('joinIlvoTemplateStylesCreator');
  const { linkAccount } = useRouteParams('joinIlvo') ?? {};
  // linkAccount picks only the first tab. After that the state belongs to the shopper's taps, even
  // if the route parameters change.
  const [tab, setTab] = useState(linkAccount ? SIGN_IN_TAB : JOIN_TAB);
  const { form, ...joining } = useHook('useJoinIlvoData')();
  // Both hooks run whichever tab is open, as React requires a fixed order of hooks. What she has
  // typed to sign in therefore outlives a switch of tabs.
  const signIn = useHook('useSignInWithIlvo')();
  useJoinIlvoNavigationHeader();

  // Without a join form there is nothing to switch between, so the sign-in form is shown alone,
  // without tabs.
  if (!form) return <SignInForm {...signIn} />;
  return (
    <>
      <TabCarousel
        testID="joinIlvoTabs"
        items={[t('joinIlvo.joinIlvo'), t('joinIlvo.signIntoIlvo')]}
        selectedTabIndex={tab}
        style={styles.tabs}
        onTabIndexChange={setTab}
      />
      <Divider />
      {tab === JOIN_TAB ? (
        <FormikProvider value={form}>
          <JoinIlvoTemplate {...joining} />
        </FormikProvider>
      ) : (
        <SignInForm {...signIn} />
      )}
    </>
  );
}

export function WelcomeIlvoScreen(): ReactNode {
  const Template = useTemplate('WelcomeIlvoTemplate');
  return <Template {...useHook('useWelcomeIlvoScreenLogic')(useRouteParams('welcomeIlvo'))} />;
}
