import { encodePath } from '../http/address';
import { Paths } from '../Paths';
import type { GatewayRequest } from './request';

const CART_AREAS = new RegExp(`^/?(${Paths.cart}|egiftcard|customer/loyalty)(/|$)`);

/** In these areas every request but a read counts, unless its endpoint knows better. */
const isChange = ({ method, path, changesDue }: GatewayRequest) =>
  changesDue ?? (method !== 'GET' && CART_AREAS.test(encodePath(path)));
/** The read that follows a change and brings the new totals. */
const isFollowUp = ({ method, path }: GatewayRequest) => method === 'GET' && path === Paths.cart;

/** Knows of every request that can change what the shopper owes, and keeps them out of a payment. */
export class CartChanges {
  private readonly underWay = new Set<Promise<unknown>>();
  private readonly listeners = new Set<() => void>();
  private payment = Promise.resolve();
  private made = 0;

  readonly isUnderWay = () => this.underWay.size > 0;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  async follow<Answer>(request: GatewayRequest, send: () => Promise<Answer>): Promise<Answer> {
    if (isChange(request)) await this.payment;
    else if (!isFollowUp(request)) return send();

    const answer = send();
    this.underWay.add(answer);
    this.notify();
    try {
      return await answer;
    } finally {
      this.underWay.delete(answer);
      if (isChange(request)) this.made += 1;
      this.notify();
    }
  }

  /** Makes new changes wait until the returned function is called. The payment counts as one too. */
  readonly hold = () => {
    let release = () => {};
    this.payment = new Promise((resolve) => {
      release = resolve;
    });
    return () => {
      this.made += 1;
      release();
    };
  };

  /** Gives a question for later: whether more than `own` changes have been made since. */
  readonly watch = (own = 0) => {
    const { made } = this;
    return () => this.made - made > own;
  };

  /** Reads again after a change that was made meanwhile, as a slow answer may not know of it. */
  readonly readLatest = async <Answer>(read: () => Promise<Answer>): Promise<Answer> => {
    const isOutdated = this.watch();
    const answer = await read();
    return isOutdated() ? this.readLatest(read) : answer;
  };

  readonly settled = () => Promise.allSettled(this.underWay);

  private notify() {
    for (const listener of this.listeners) listener();
  }
}
