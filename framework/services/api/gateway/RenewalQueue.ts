import { isSameEmail } from '@framework/core/utils/text';
import { injectSecureUserStorageService } from '../../inject';
import type { TokenEndpoints } from '../auth';
import { answerOf } from '../http/failures';
import { isReading } from '../http/NetworkEngine';
import {
  addAccessTokenIfMissed,
  addRefreshToken,
  updateUserShoppingCart,
  type Renewal,
} from './renewals';
import type { GatewayRequest } from './request';

function renewalsFor({ skipAuthRefresh, skipCartRenewal }: GatewayRequest): Renewal[] {
  if (skipAuthRefresh) return [];
  return [
    ...(skipCartRenewal ? [] : [updateUserShoppingCart]),
    addRefreshToken,
    addAccessTokenIfMissed,
  ];
}

/** Gives a check for later: whether the customer who sent this change is no longer the one signed in. */
function watchOwner(request: GatewayRequest) {
  const storage = injectSecureUserStorageService();
  const { userEmail } = storage;
  const isHers = userEmail && userEmail !== 'GUEST_USER' && !isReading(request);
  return () => !!isHers && !isSameEmail(storage.userEmail, userEmail);
}

/** Runs each kind of renewal once at a time: failures of that kind join it and new requests wait. */
export class RenewalQueue {
  private readonly running = new Map<Renewal, Promise<void>>();
  private readonly latest = new Map<Renewal, Promise<void>>();

  constructor(private readonly tokens: TokenEndpoints) {}

  async send<Answer>(request: GatewayRequest, attempt: () => Promise<Answer>): Promise<Answer> {
    const renewals = renewalsFor(request);
    const hasLostOwner = watchOwner(request);
    const waits = renewals.flatMap((renewal) => this.running.get(renewal) ?? []);
    const isRenewed = await Promise.all(waits).then(
      () => true,
      () => false,
    );
    if (!isRenewed || hasLostOwner()) throw new Error('Request cancelled');
    const earlier = new Map(this.latest);
    try {
      return await attempt();
    } catch (failure) {
      await this.repair(failure, renewals, earlier);
      if (hasLostOwner()) throw failure;
      return attempt();
    }
  }

  private repair(
    failure: unknown,
    renewals: Renewal[],
    earlier: typeof this.latest,
  ): Promise<void> {
    const answer = answerOf(failure);
    for (const renewal of renewals) {
      const renew = answer && renewal(answer, this.tokens);
      if (!renew) continue;
      // The refusal of an old token may arrive after that token's renewal has ended.
      const latest = this.latest.get(renewal);
      if (latest && latest !== earlier.get(renewal)) return latest;

      const run = this.running.get(renewal) ?? renew().finally(() => this.running.delete(renewal));
      this.running.set(renewal, run);
      this.latest.set(renewal, run);
      return run;
    }
    throw failure;
  }
}
