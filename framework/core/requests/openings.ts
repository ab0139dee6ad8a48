import { isAction, type Middleware, type Store } from '@reduxjs/toolkit';

import type { RootState } from '../registry';
import type { MetaAction } from '../store/actions';
import { getRequestPhase, type RequestRef } from './requestKey';
import { selectIsRequestLoading } from './selectors';

type Request = MetaAction<unknown>;

const isRequest = (action: unknown): action is Request =>
  isAction(action) && getRequestPhase(action) === 'REQUEST';

/** The requests that a screen sends as it opens, to send them again if it cannot draw what they brought. */
export class OpeningRequests {
  private static recording: OpeningRequests | null = null;

  private requests: Request[] = [];
  private isSentAgain = false;
  private outer: OpeningRequests | null = null;

  readonly start = () => {
    // Only a screen that opens sends new requests. After another failure the old ones are needed again.
    if (this.isSentAgain) this.requests = [];
    this.isSentAgain = false;
    this.outer = OpeningRequests.recording;
    OpeningRequests.recording = this;
  };

  readonly stop = () => {
    OpeningRequests.recording = this.outer;
  };

  /** Leaves out requests that another request's saga sends: sending that one again brings them too. */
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

  /** Returns the requests, so that the caller can wait for them. */
  sendAgain({ getState, dispatch }: Store<RootState>): RequestRef[] {
    const state = getState();
    // Skips requests for the screen's own copy of a slice, which went with the screen, and those that still
    // load, which may never get an outcome to wait for.
    const requests = this.requests.filter(
      (request) => request.meta?.reducerId === undefined && !selectIsRequestLoading(request)(state),
    );
    this.isSentAgain = true;
    for (const { meta, ...request } of requests)
      dispatch(meta ? { ...request, meta: { ...meta, sending: undefined } } : request);
    return requests;
  }
}
