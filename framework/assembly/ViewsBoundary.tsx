import {
  Component,
  Suspense,
  useEffect,
  useLayoutEffect,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { useSelector, useStore } from 'react-redux';

import { ViewsLoadError } from '@framework/core/providers/LateViews';
import { injectLateViews, useOrganism, type RootState } from '@framework/core/registry';
import { OpeningRequests } from '@framework/core/requests/openings';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { injectCrashlyticsService } from '@framework/services/inject';
import type { SuspenseViewProps } from '@framework/ui/organisms/states/SuspenseView';

function Placeholder(props: SuspenseViewProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  return <SuspenseView testID="lateViews" {...props} />;
}

/** Effects run in the tree's order, so one before a screen and one after it frame what the screen sends. */
function OnEffects({ run }: { run: () => void }): ReactNode {
  useLayoutEffect(run, [run]);
  useEffect(run, [run]);
  return null;
}

interface ReloadProps {
  opening: OpeningRequests;
  onEnd: () => void;
}

/** A screen that fails on the stored data never opens, and so never loads it anew. This does it instead. */
function Reload({ opening, onEnd }: ReloadProps): ReactNode {
  const store = useStore<RootState>();
  const [requests, setRequests] = useState<RequestRef[]>();
  const isLoading = useSelector(
    (state: RootState) =>
      !requests || requests.some((request) => selectIsRequestLoading(request)(state)),
  );

  useEffect(() => setRequests(opening.sendAgain(store)), [opening, store]);
  useEffect(() => {
    if (!isLoading) onEnd();
  }, [isLoading, onEnd]);
  return <Placeholder loading />;
}

interface State {
  failure?: { error: unknown };
  isReloading?: boolean;
}

/**
 * Shows a loader while its children wait for the late views. When those fail to come, or a screen
 * fails to draw what the gateway sent, it offers to load that again and leaves the rest of the app
 * alive.
 */
export class ViewsBoundary extends Component<PropsWithChildren, State> {
  override state: State = {};
  private readonly opening = new OpeningRequests();

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  override componentDidCatch(error: unknown) {
    if (error instanceof ViewsLoadError) injectLateViews().forgetFailure();
    else injectCrashlyticsService().log(error);
  }

  private readonly retry = () =>
    this.setState(({ failure }) => ({
      failure: undefined,
      isReloading: !(failure?.error instanceof ViewsLoadError),
    }));

  private readonly draw = () => this.setState({ isReloading: false });

  override render() {
    const { failure, isReloading } = this.state;
    if (failure) return <Placeholder error={failure.error} onTryAgainPress={this.retry} />;
    if (isReloading) return <Reload opening={this.opening} onEnd={this.draw} />;
    return (
      <Suspense fallback={<Placeholder loading />}>
        <OnEffects run={this.opening.start} />
        {this.props.children}
        <OnEffects run={this.opening.stop} />
      </Suspense>
    );
  }
}
