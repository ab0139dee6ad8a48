/*
 * Keeps the session id in memory and the user id in secure storage, and writes both into the body
 * of requests under the personalisation path. While no session id is known, one such request opens
 * the session and the others wait for it, up to a time limit. Requests to other paths pass through
 * unchanged.
 */
import { patience } from '@framework/core/constants/patience';
import { noop } from '@framework/core/toggles/idle';
import { injectCrashlyticsService, injectSecureUserStorageService } from '../../inject';
import { encodePath } from '../http/address';
import { Paths } from '../Paths';
import { withTimeLimit } from '../../withTimeLimit';
import type { GatewayRequest } from './request';

const isPersonalisation = ({ path }: GatewayRequest) => encodePath(path).startsWith(`${Paths.dy}/`);

function cookiesOf(body: unknown): ({ value?: string } | undefined)[] {
  return body && typeof body === 'object' && 'cookies' in body && Array.isArray(body.cookies)
    ? body.cookies
    : [];
}

/** Carries the personalisation ids from each answer into the next request. */
export class PersonalisationSession {
  private sessionId = '';
  private opening?: Promise<unknown>;

  /** The first answer brings the session's ids, so requests made before it comes wait a little for it. */
  async takeTurn<Answer>(request: GatewayRequest, send: () => Promise<Answer>): Promise<Answer> {
    if (!isPersonalisation(request) || this.sessionId) return send();
    if (this.opening) {
      await withTimeLimit(this.opening, patience.ms, () => null).catch(noop);
      return send();
    }
    const answer = send();
    // Set without an await after the check above, so two requests cannot both become the opener.
    // Those waiting do not see its error, which goes to its own caller. Clearing the field lets a
    // later request try again if no ids came.
    this.opening = answer.catch(noop).finally(() => (this.opening = undefined));
    return answer;
  }

  async dyApiManageSessionRequestInterceptor(request: GatewayRequest): Promise<GatewayRequest> {
    if (!isPersonalisation(request)) return request;
    const userId = (await injectSecureUserStorageService().getDyApiUserId()) ?? '';
    const ids = { session: { dy: this.sessionId }, user: { dyid: userId, dyid_server: userId } };
    return { ...request, body: Object.assign({}, request.body, ids) };
  }

  async dyApiManageSessionResponseInterceptor(request: GatewayRequest, answer: unknown) {
    if (!isPersonalisation(request)) return;
    const [user, session] = cookiesOf(answer);
    if (!user?.value || !session?.value) return;
    // Set before the first await, so the session goes on even if storing the user id fails. That
    // failure is only logged, as the request itself was answered.
    this.sessionId = session.value;
    const storage = injectSecureUserStorageService();
    try {
      if ((await storage.getDyApiUserId()) !== user.value) await storage.setDyApiUserId(user.value);
    } catch (error) {
      injectCrashlyticsService().log(error);
    }
  }
}
