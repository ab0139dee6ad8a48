import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { ViewsLoadError } from '@framework/core/providers/LateViews';
import { injectCrashlyticsService } from '@framework/services/inject';

interface Props extends PropsWithChildren {
  /** What the children show. If they can't be drawn, their place stays empty until this changes. */
  subject: unknown;
  /** Stands in for what cannot be drawn. */
  fallback?: ReactNode;
}

interface State {
  failure?: { error: unknown };
  subject?: unknown;
}

/**
 * Goes around each block that a screen can do without. One that cannot be drawn is reported and
 * leaves its place empty, and the rest of the screen stands.
 */
export class QuietBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } });

  static getDerivedStateFromProps = ({ subject }: Props, state: State): State | null =>
    subject === state.subject ? null : { subject, failure: undefined };

  override componentDidCatch(error: unknown) {
    if (!(error instanceof ViewsLoadError)) injectCrashlyticsService().log(error);
  }

  override render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    // The screen's own boundary offers to load the missing views again.
    if (failure.error instanceof ViewsLoadError) throw failure.error;
    return this.props.fallback;
  }
}
