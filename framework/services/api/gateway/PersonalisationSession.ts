import { injectCrashlyticsService, injectSecureUserStorageService } from '../../inject';
import { encodePath } from '../http/address';
import { Paths } from '../Paths';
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
    this.sessionId = session.value;
    const storage = injectSecureUserStorageService();
    try {
      if ((await storage.getDyApiUserId()) !== user.value) await storage.setDyApiUserId(user.value);
    } catch (error) {
      injectCrashlyticsService().log(error);
    }
  }
}
