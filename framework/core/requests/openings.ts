import { isAction, type Middleware, type Store } from '@reduxjs/toolkit';

import type { RootState } from '../registry';
import type { MetaAction } from '../store/actions';
import { getRequestPhase, type RequestRef } from './requestKey';
import { selectIsRequestLoading } from './selectors';

type Request = MetaAction<unknown>;

const isRequest = (action: unknown): action is Request =>
  isAction(action) && getRequestPhase(action) === 'REQUEST';

/** What a screen asks for as it opens, so that it can be asked for again. */
export class OpeningRequests {
  private static recording: OpeningRequests | null = null;

  private requests: Request[] = [];
  private isSentAgain = false;
  private outer: OpeningRequests | null = null;

  readonly start = () => {
    // Only now: a screen that fails again at once has asked for nothing.
    if (this.isSentAgain) this.requests = [];
    this.isSentAgain = false;
    this.outer = OpeningRequests.recording;
    OpeningRequests.recording = this;
  };

  readonly stop = () => {
    OpeningRequests.recording = this.outer;
  };

  /** What a request's own workflow sends is not recorded: it sends that again by itself. */
  static readonly middleware: Middleware = () => (next) => (action) => {
    const { recording } = OpeningRequests;
    if (recording && isRequest(action)) recording.requests.push(action);
    OpeningRequests.recording = null;
    try {
      return next(action);
    } finally {
      OpeningRequests.recording = recording;
    }
  };

  /** Gives the requests that were sent. */
  sendAgain({ getState, dispatch }: Store<RootState>): RequestRef[] {
    const state = getState();
    // An entry of its own went with the screen, and some requests have no outcome to wait for.
    const requests = this.requests.filter(
      (request) => request.meta?.reducerId === undefined && !selectIsRequestLoading(request)(state),
    );
    this.isSentAgain = true;
    for (const { meta, ...request } of requests)
      dispatch(meta ? { ...request, meta: { ...meta, sending: undefined } } : request);
    return requests;
  }
}
