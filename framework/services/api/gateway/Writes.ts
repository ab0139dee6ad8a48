import { encodePath } from '../http/address';
import { isReading } from '../http/NetworkEngine';
import { Paths } from '../Paths';
import type { GatewayRequest } from './request';

const CART_AREAS = new RegExp(
  `^/?(${Paths.cart}|egiftcard|customer/(egift|loyalty|order/place))(/|$)`,
);

/** Gift cards, points and orders change the cart too, so they share its area. */
export function areaOf({ path, changesDue }: GatewayRequest): string {
  const address = encodePath(path);
  if (changesDue || CART_AREAS.test(address)) return Paths.cart;
  return /^\/?(customer\/)?[^/]*/.exec(address)?.[0] ?? '';
}

/** Counts the writes to each area of the shop's back end, so that no read misses one. */
export class Writes {
  private readonly answered = new Map<string, number>();

  private readonly count = (area: string) => this.answered.get(area) ?? 0;

  /** Gives a check for later: whether the area has had more writes since than the caller's `own`. */
  readonly watch = (area: string, own = 0) => {
    const before = this.count(area);
    return () => this.count(area) - before > own;
  };

  /** A read is sent again when a write was answered before it: its answer may be older than the write. */
  async follow<Answer>(request: GatewayRequest, send: () => Promise<Answer>): Promise<Answer> {
    const area = areaOf(request);
    if (isReading(request)) {
      const isOvertaken = this.watch(area);
      const answer = await send();
      return isOvertaken() && !request.mayBeOvertaken ? this.follow(request, send) : answer;
    }
    try {
      return await send();
    } finally {
      this.answered.set(area, this.count(area) + 1);
    }
  }
}
