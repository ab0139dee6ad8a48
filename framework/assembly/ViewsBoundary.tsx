import { Component, Suspense, type PropsWithChildren, type ReactNode } from 'react';

import { ViewsLoadError } from '@framework/core/providers/LateViews';
import { injectLateViews, useOrganism } from '@framework/core/registry';
import type { SuspenseViewProps } from '@framework/ui/organisms/states/SuspenseView';

function Placeholder(props: SuspenseViewProps): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  return <SuspenseView testID="lateViews" {...props} />;
}

interface State {
  failure?: { error: unknown };
}

/** Shows a loader while its children wait for the late views, and a retry if those fail to come. */
export class ViewsBoundary extends Component<PropsWithChildren, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  override componentDidCatch() {
    injectLateViews().forgetFailure();
  }

  private readonly retry = () => this.setState({ failure: undefined });

  override render() {
    const { failure } = this.state;
    if (!failure) {
      return <Suspense fallback={<Placeholder loading />}>{this.props.children}</Suspense>;
    }
    if (!(failure.error instanceof ViewsLoadError)) throw failure.error;
    return <Placeholder error={failure.error} onTryAgainPress={this.retry} />;
  }
}
