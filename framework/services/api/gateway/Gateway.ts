/*
 * Passes each request through nested layers. It waits for secure storage, then takes its
 * personalisation turn, is followed by the write and cart counters, and goes through the renewal
 * queue before it is sent. The inner steps may run more than once, as a read can be repeated after
 * a write and a token renewal leads to a second try. A failure in any layer lands in one catch,
 * which rethrows it as a `RequestError`.
 */
import type { AxiosResponse } from 'axios';

import { injectSecureUserStorageService } from '../../inject';
import { tokenEndpoints } from '../auth';
import { provideCustomErrorWithInterceptor, provideCustomNetworkError } from '../http/failures';
import { NetworkEngine, type ClientSettings, type HeaderTable } from '../http/NetworkEngine';
import { CartChanges } from './CartChanges';
import { commonHeaders } from './commonHeaders';
import {
  addAuthorizationHeaderInterceptor,
  enableMaintainanceModeInterceptor,
} from './interceptors';
import { PersonalisationSession } from './PersonalisationSession';
import { RenewalQueue } from './RenewalQueue';
import type { GatewayOptions, GatewayRequest } from './request';
import { Writes } from './Writes';

export interface NetworkSettings extends ClientSettings {
  brandName: string;
  ocpApimSubscriptionKey?: string;
}

/** What every request to the shop's back end goes through. */
export class Gateway extends NetworkEngine<GatewayOptions> {
  brandName: string;
  private extraHeaders?: HeaderTable;
  private readonly ocpApimSubscriptionKey?: string;
  readonly writes = new Writes();
  readonly cartChanges = new CartChanges();
  private readonly personalisation = new PersonalisationSession();
  /**
   * Field initialisers run after `super()` but before the rest of the constructor, so
   * `tokenEndpoints` gets a gateway whose `brandName` is still unset.
   */
  private readonly renewals = new RenewalQueue(tokenEndpoints(this, { skipCartRenewal: true }));

  constructor(settings: NetworkSettings) {
    super(settings);
    this.brandName = settings.brandName;
    this.ocpApimSubscriptionKey = settings.ocpApimSubscriptionKey;
  }

  reinit({ brandName, extraHeaders }: { brandName: string; extraHeaders?: HeaderTable }) {
    this.brandName = brandName;
    this.extraHeaders = extraHeaders;
  }

  /**
   * Later spreads win, so the subscription key beats an extra header of the same name, and a
   * missing key adds nothing. Headers are built for each send, so a `reinit` shows from the next
   * one.
   */
  override getHeaders(): HeaderTable {
    const key = this.ocpApimSubscriptionKey;
    return {
      ...commonHeaders(this.brandName),
      ...this.extraHeaders,
      ...(key && { 'Ocp-Apim-Subscription-Key': key }),
    };
  }

  protected override getConfig(request: GatewayRequest) {
    const { apiVersion } = request;
    const baseURL = apiVersion ? this.baseUrl.replace('/v1', `/v${apiVersion}`) : this.baseUrl;
    return { ...super.getConfig(request), baseURL };
  }

  protected override async applyInterceptors<Answer>(
    request: GatewayRequest,
  ): Promise<AxiosResponse<Answer>> {
    try {
      await injectSecureUserStorageService().ready;
      return await this.personalisation.takeTurn(request, async () => {
        const response = await this.writes.follow(request, () =>
          this.cartChanges.follow(request, () =>
            this.renewals.send(request, () => this.attempt<Answer>(request)),
          ),
        );
        // Done inside the turn, so that the ids are stored before the requests waiting for this
        // one go on.
        await this.personalisation.dyApiManageSessionResponseInterceptor(request, response.data);
        return response;
      });
    } catch (failure) {
      return provideCustomErrorWithInterceptor(failure, provideCustomNetworkError);
    }
  }

  /** Reads the tokens anew each time, so that a second try carries the renewed ones. */
  private async attempt<Answer>(request: GatewayRequest) {
    const withIds = await this.personalisation.dyApiManageSessionRequestInterceptor(request);
    // The catch rethrows the same failure, so the renewal queue can still read its status and
    // body.
    return this.send<Answer>(addAuthorizationHeaderInterceptor(withIds)).catch(
      enableMaintainanceModeInterceptor,
    );
  }
}
