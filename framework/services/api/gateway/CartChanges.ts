import { isReading } from '../http/NetworkEngine';
import { Paths } from '../Paths';
import type { GatewayRequest } from './request';
import { areaOf } from './Writes';

/** Every write to the cart's area counts, unless its endpoint says otherwise with `changesDue`. */
const isChange = (request: GatewayRequest) =>
  request.changesDue ?? (!isReading(request) && areaOf(request) === Paths.cart);
/** The read that follows a change and brings the new totals. */
const isFollowUp = ({ method, path }: GatewayRequest) => method === 'GET' && path === Paths.cart;

/** Knows of every request that can change what the shopper owes, and keeps them out of a payment. */
export class CartChanges {
  private readonly underWay = new Set<Promise<unknown>>();
  private readonly listeners = new Set<() => void>();
  private payment = Promise.resolve();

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
      this.notify();
    }
  }

  /** Makes new changes wait until the returned function is called. */
  readonly hold = () => {
    let release = () => {};
    this.payment = new Promise((resolve) => {
      release = resolve;
    });
    return release;
  };

  readonly settled = () => Promise.allSettled(this.underWay);

  private notify() {
    for (const listener of this.listeners) listener();
  }
}
