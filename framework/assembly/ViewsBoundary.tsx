import { Component, Suspense, type PropsWithChildren, type ReactNode } from 'react';

import { ViewsLoadError } from '@framework/core/providers/LateViews';
import { injectLateViews, useOrganism } from '@framework/core/registry';
import { injectCrashlyticsService } from '@framework/services/inject';
import type { SuspenseViewProps } from '@framework/ui/organisms/states/SuspenseView';

function Placeholder(props: SuspenseViewProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  return <SuspenseView testID="lateViews" {...props} />;
}

interface State {
  failure?: { error: unknown };
}

/**
 * Shows a loader while its children wait for the late views. When those fail to come, or a screen
 * fails to draw what the gateway sent, it offers a retry and leaves the rest of the app alive.
 */
export class ViewsBoundary extends Component<PropsWithChildren, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  override componentDidCatch(error: unknown) {
    if (error instanceof ViewsLoadError) injectLateViews().forgetFailure();
    else injectCrashlyticsService().log(error);
  }

  private readonly retry = () => this.setState({ failure: undefined });

  override render() {
    const { failure } = this.state;
    if (!failure) {
      return <Suspense fallback={<Placeholder loading />}>{this.props.children}</Suspense>;
    }
    return <Placeholder error={failure.error} onTryAgainPress={this.retry} />;
  }
}
