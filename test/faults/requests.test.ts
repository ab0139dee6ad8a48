/*
 * Walks a shopper along the main road without faults, then once more for each distinct request
 * seen on that walk, with one fault laid on the request. Every faulty walk must end with the same
 * purchases, charges and broken selectors as the sound one. The sound walk has to come first, as
 * it supplies both the list of requests and the outcome to compare with.
 */
import { initializeAppRequest } from '@framework/core/app/actions';
import { getErrorTexts } from '@framework/core/requests/errorTexts';
import { injectLocaleService } from '@framework/services/inject';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { chargesOf, ordersOf } from '@sandbox/data/orders/orders.ts';
import type { RecordedRequest, RuleOptions } from '@sandbox/world/Traffic.ts';
import type { World } from '@sandbox/world/World.ts';

import { startApp } from '../app';
import { PYJAMAS } from '../checkout';
import { phone } from '../kits';
import { brokenSelectors, mainRoad, nameOf, runningRequests, startUpError } from './road';

type Fault = (world: World, rule: RuleOptions) => unknown;

// A customer makes a guest's requests and more, bar the one for a first token.
const FAULTS: [name: string, who: 'guest' | 'customer', lay: Fault][] = [
  ['a 500', 'guest', (world, rule) => world.fail('* *', rule)],
  ['a dropped connection', 'guest', (world, rule) => world.drop('* *', rule)],
  ['an empty answer', 'guest', (world, rule) => world.answer('* *', undefined, rule)],
  [
    'an answer of the wrong shape',
    'customer',
    (world, rule) => world.answer('* *', { hello: 1 }, rule),
  ],
];

/** Walks the road as a shopper who tries once more after a message. */
async function walk(who: 'guest' | 'customer', prepare?: (world: World) => void) {
  const app = await startApp({
    customer: who === 'customer' ? demoSignIns.newcomer.email : undefined,
    prepare(world) {
      if (who === 'guest') phone.secureStore.clear();
      prepare?.(world);
    },
  });
  const broken = new Set<string>();
  async function takeStep(step: () => Promise<unknown>) {
    try {
      await step();
    } catch (error) {
      // Whatever fails must give the shopper some text to read. The selectors are tried right
      // after, before the second attempt can repair the state.
      expect(getErrorTexts(error, '', injectLocaleService()).text).not.toBe('');
      for (const name of brokenSelectors(app)) broken.add(name);
      // A second failure is not caught here, so it ends the walk.
      await step();
    }
    await app.until((state) => runningRequests(state).length === 0);
    for (const name of brokenSelectors(app)) broken.add(name);
  }

  // After a sound start the selector gives null and the && stops there, so the start is requested
  // again only when it left an error.
  await takeStep(async () => app.select(startUpError) && app.request(initializeAppRequest()));
  for (const [name, step] of Object.entries(mainRoad(app))) {
    await takeStep(step).catch((error: unknown) => {
      throw new Error(`No way on at "${name}": ${String(error)}`);
    });
  }
  return {
    requests: [...new Set(app.world.requests().map(nameOf))],
    outcome: {
      bought: ordersOf(app.world).map(({ cart }) =>
        cart.lines.map((line) => [line.sku, line.quantity]),
      ),
      charges: chargesOf(app.world).length,
      broken: [...broken].toSorted(),
    },
  };
}

test.each(FAULTS)(
  'when any one request of the main road meets %s, a %s still gets her order',
  async (_, who, lay) => {
    const { requests, outcome } = await walk(who);
    // Checked before the faulty walks, which could otherwise agree with an outcome that is itself
    // broken.
    expect(outcome).toMatchObject({ bought: [[[PYJAMAS, 1]]], charges: 1 });

    for (const name of requests) {
      const when = (request: RecordedRequest) => nameOf(request) === name;
      // A walk that fails becomes its message, which the comparison below then shows beside the
      // request's name.
      const result = await walk(who, (world) => lay(world, { once: true, when })).then(
        (faulty) => faulty.outcome,
        String,
      );
      expect({ [name]: result }).toEqual({ [name]: outcome });
    }
  },
  600_000,
);
