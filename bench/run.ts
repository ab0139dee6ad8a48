// `npm run bench -- --runs 1 --built presses layout` measures some scenes of the last builds once.
import { parseArgs } from 'node:util';

import { builds, hermesSize, webSize } from './builds.ts';
import * as scenes from './scenes.ts';
import { median } from './statistics.ts';

/**
 * Each key must be the name under which a figure is recorded. The entry holds the title, the
 * highest value still allowed and the unit. A recorded name without an entry is printed as a
 * detail and not judged.
 */
const BUDGETS = {
  coldStart: ['cold start to usable home, against a blank app', 2, 'times'],
  content: ['press to content, against the blank app, 75th percentile', 3.2, 'times'],
  homeChain: ['longest chain of requests before home shows', 4, ''],
  homeRequests: ['requests sent before home shows', 18, ''],
  checkoutChain: ['longest chain from the bag to the payment step', 3, ''],
  response: ['press to response, against the blank app, 75th percentile', 0.7, 'times'],
  heartRatio: ['a heart press with 1,000 products, against 20', 1.25, 'times'],
  mounted: ['cards mounted after scrolling through 1,000', 60, ''],
  redrawn: ['other cards drawn again by a heart press', 0, ''],
  checkoutRedraws: ['old components drawn again by the press on Checkout', 1800, ''],
  heapRatio: ['heap after 50 products, against after 5', 1.15, 'times'],
  shift: ['layout shift of home, list and product', 0.05, ''],
  web: ['web JavaScript needed for home, gzipped', 1.3, 'MB'],
  hermes: ['Android Hermes bundle', 13, 'MB'],
} as const;

const { values: options, positionals: chosen } = parseArgs({
  allowPositionals: true,
  options: { runs: { type: 'string', default: '5' }, built: { type: 'boolean' } },
});

// With `--built` the list is empty, and the folders of an earlier run are measured.
for (const [name, build] of options.built ? [] : Object.entries(builds)) {
  console.log(`Building ${name}…`);
  build();
}

const samples = new Map<string, number[]>();
function record(figures: Record<string, number>) {
  for (const [name, value] of Object.entries(figures))
    samples.set(name, [...(samples.get(name) ?? []), value]);
}
record({ web: webSize(), hermes: hermesSize() });

// Whatever `scenes.ts` exports is run as a scene, so a helper there must not be exported. A module
// lists its exports by name in alphabetical order, and the scenes run in that order.
for (const [name, scene] of Object.entries(scenes)) {
  if (chosen.length > 0 && !chosen.includes(name)) continue;
  console.log(`Measuring ${name}…`);
  for (let run = 0; run < Number(options.runs); run += 1) {
    // Figures and details of all scenes land in one map. A name used by two scenes would mix their
    // samples into one median.
    const { details, ...figures } = await scene();
    record({ ...details, ...figures });
  }
}

const shown = (name: string) => Number(median(samples.get(name) ?? []).toPrecision(3));
const parts = [...samples.keys()].filter((name) => !(name in BUDGETS));
console.log(`\n${parts.map((name) => `${name} ${shown(name)}`).join(', ')}\n`);

const results = Object.entries(BUDGETS)
  .filter(([name]) => samples.has(name))
  .map(([name, [title, budget, unit]]) => {
    // The unrounded median is compared. One of 2.004 is shown as 2 and is still over a budget of
    // 2.
    const holds = median(samples.get(name) ?? []) <= budget;
    console.log(
      `${holds ? 'ok  ' : 'OVER'}  ${title.padEnd(64)}${`${shown(name)} ${unit}`.padEnd(12)}budget ${budget} ${unit}`,
    );
    return holds;
  });
console.log(`${results.filter(Boolean).length} of ${results.length} within budget`);
