/*
 * Chooses between an error view, a loading view and the content. An error goes first, even while
 * loading, and replaces the content. Without a custom `errorView`, the HTTP status found in the
 * error decides between the not-found, offline and general messages. With no error, the content
 * and the loading view are shown one at a time, or together when `cover` is set.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { RequestError } from '@framework/core/errors/RequestError';
import { navigationService } from '@framework/core/navigation/navigationService';
import { useMolecule, useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { LoadingViewProps } from '../../molecules/messages/LoadingView';
import { composeTestID } from '../../utils/composeTestID';

export interface SuspenseViewProps extends Omit<LoadingViewProps, 'style'> {
  loading?: boolean;
  loadingView?: ReactNode;
  /** Keeps the content mounted and lays the loading view over it. */
  cover?: boolean;
  /**
   * Treats the content as loaded even while `loading` is true, so no loading view appears.
   */
  skipLoading?: boolean;
  /** Usually the texts of `useOnRequestError`, but any value counts as an error. */
  error?: unknown;
  errorView?: ReactNode;
  onTryAgainPress?: () => void;
  /** For the not-found view's button, where there is no home tab to go to. */
  onContinuePress?: () => void;
  children?: ReactNode;
  testID?: string;
}

/**
 * The status is read from the `originalError` inside the error, not from the error itself. A
 * string, a plain `Error` or a bare `RequestError` without that field gives undefined and so ends
 * up with the general message.
 */
function getStatus(error: unknown) {
  const cause = error instanceof Object && 'originalError' in error && error.originalError;
  return cause instanceof RequestError ? cause.status : undefined;
}

function NotFoundView({ testID, onContinuePress }: SuspenseViewProps): ReactNode {
  const ErrorView = useOrganism('ErrorView');
  const { t } = useLocale();
  const navigation = useNavigation();

  function goHome() {
    const state = navigation.getState();
    // Empties the current stack before leaving, so that coming back to it doesn't show the
    // not-found screen again. The check keeps the action away from navigators that aren't stacks
    // and from a stack already at its first screen.
    if (state?.type === 'stack' && state.index > 0) navigation.dispatch(StackActions.popToTop());
    navigationService.navigate('home', { screen: 'mainHome' });
  }

  return (
    <ErrorView
      testID={testID}
      iconName="ZUR Error"
      title={t('error_view.404_title')}
      text={t('error_view.404_text')}
      buttonText={t('error_view.continue_shopping')}
      onPress={() => (onContinuePress ?? goHome)()}
    />
  );
}

function RequestErrorView({
  error,
  onTryAgainPress,
  onContinuePress,
  testID,
}: SuspenseViewProps): ReactNode {
  const ErrorView = useOrganism('ErrorView');
  const { t } = useLocale();
  const status = getStatus(error);
  const viewTestID = composeTestID(testID, 'errorView');

  if (status === 404) return <NotFoundView testID={viewTestID} onContinuePress={onContinuePress} />;
  // A status of -1 is taken to mean that there was no connection. Undefined is not -1 and gets the
  // general texts.
  const isOffline = status === -1;
  return (
    <ErrorView
      testID={viewTestID}
      iconName={isOffline ? 'ZUR Warning' : 'ZUR Error'}
      title={t(isOffline ? 'error_view.offline_title' : 'error_view.other_errors_title')}
      text={t(isOffline ? 'error_view.offline_text' : 'error_view.other_errors_text')}
      buttonText={t('error_view.try_again')}
      onPress={() => onTryAgainPress?.()}
    />
  );
}

export function SuspenseView(props: SuspenseViewProps): ReactNode {
  const { loading, cover, skipLoading, semiTransparentBackground, filledBackground, loaderSize } =
    props;
  const LoadingView = useMolecule('LoadingView');
  const isLoading = loading && !skipLoading;

  // The test is for truthiness, so an empty string or 0 is no error. Null as `errorView` falls
  // back to the standard view, and the same goes for `loadingView` below.
  if (props.error) return props.errorView ?? <RequestErrorView {...props} />;
  // Without `cover` the content is unmounted during loading and loses its state. With it the
  // content stays, and the loading view comes second so that it is drawn on top.
  return (
    <>
      {(cover || !isLoading) && props.children}
      {isLoading &&
        (props.loadingView ?? (
          <LoadingView
            semiTransparentBackground={semiTransparentBackground}
            filledBackground={filledBackground}
            loaderSize={loaderSize}
          />
        ))}
    </>
  );
}
