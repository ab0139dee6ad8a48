export interface RecordedRequest {
  method: string;
  /** Without the gateway's version prefix, and still percent-encoded. */
  path: string;
  apiVersion?: number;
  /** A repeated key holds a list. */
  query: Record<string, string | string[]>;
  /** By lower-case name. */
  headers: Record<string, string>;
  body: unknown;
  /** Absent while the request is open, and when its connection was dropped. */
  status?: number;
}

/**
 * "GET /cart/details". `:name` stands for one segment and `*` for anything, also as the method;
 * "POST /products/list?context=pdp" matches only requests with that query value.
 */
export type Route = `${'GET' | 'HEAD' | 'POST' | 'PUT' | 'DELETE' | '*'} ${string}`;

export interface RuleOptions {
  /** Act on the next matching request only. */
  once?: boolean;
  when?: (request: RecordedRequest) => boolean;
}

export type Effect =
  | { kind: 'wait'; until: () => Promise<unknown> }
  | { kind: 'answerLater'; until: () => Promise<unknown> }
  | { kind: 'drop'; isCarriedOut?: boolean }
  | { kind: 'answer'; status: number; body: (request: RecordedRequest) => unknown };

export function matches(route: Route, request: RecordedRequest) {
  const [method, target = ''] = route.split(' ');
  const [path = '', query = ''] = target.split('?');
  const pattern = path
    .replace(/[.+^${}()|[\]\\]/g, '\\$&')
    .replace(/\/:\w+/g, '/[^/]+')
    .replaceAll('*', '.*');
  return (
    (method === '*' || method === request.method) &&
    new RegExp(`^${pattern}$`).test(request.path) &&
    [...new URLSearchParams(query)].every(([key, value]) => request.query[key] === value)
  );
}

/** What has been asked of a sandbox, and the rules that tests laid over its answers. */
export class Traffic {
  readonly requests: RecordedRequest[] = [];
  private readonly rules = new Set<RuleOptions & { route: Route; effect: Effect }>();

  /** Returns a function that lifts the rule. */
  addRule(route: Route, effect: Effect, options: RuleOptions) {
    const rule = { ...options, route, effect };
    this.rules.add(rule);
    return () => void this.rules.delete(rule);
  }

  clearRules() {
    this.rules.clear();
  }

  /** Sits out the request's delays, then gives the oldest rule that replaces its answer. */
  async admit(request: RecordedRequest) {
    this.requests.push(request);
    const waits: Promise<unknown>[] = [];
    let outcome: Exclude<Effect, { kind: 'wait' }> | undefined;
    for (const rule of this.rules) {
      if (!matches(rule.route, request) || rule.when?.(request) === false) continue;
      if (rule.effect.kind === 'wait') waits.push(rule.effect.until());
      else if (outcome) continue;
      else outcome = rule.effect;
      if (rule.once) this.rules.delete(rule);
    }
    await Promise.all(waits);
    return outcome;
  }
}
