/*
 * Runs every exported form pattern and five text functions over long strings made of one repeated
 * run, and fails where a single call takes a second or more of processor time.
 */
import { maskResetToken } from '@framework/core/navigation/secrets';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { collapseWhiteSpace } from '@framework/features/content/model/html';
import { prepareIndirectLink } from '@framework/features/deep-links/model/paths';
import { withoutPersonalData } from '@framework/platform/withoutPersonalData';
import * as patterns from '@framework/ui/forms/patterns';

const LENGTH = 200_000;
const RUNS = ['a', 'A1!', '1', ' ', 'a ', "'", '.', 'a@', '/', '&', '<script ', 'aبя😀'];

// At this length linear work takes milliseconds, and quadratic work takes many seconds. Processor
// time, unlike the clock, does not grow when the machine is busy.
const LIMIT_IN_MICROSECONDS = 1_000_000;

test.each<[string, (text: string) => unknown]>([
  ...Object.entries(patterns).map(([name, pattern]): [string, (text: string) => boolean] => [
    name,
    (text) => pattern.test(text),
  ]),
  ['a link’s path', prepareIndirectLink],
  ['a link’s reset token', maskResetToken],
  ['what a crash report tells', withoutPersonalData],
  ['character references', decodeHTMLEntities],
  ['a page’s white space', collapseWhiteSpace],
])('%s: a long hostile text takes linear time', (_, read) => {
  for (const run of RUNS) {
    const before = process.cpuUsage();
    // The line break and NUL at the end can make a pattern fail after it has matched the whole
    // run, which is where backtracking gets costly. For 'A1!' the count is 66,666.67, and repeat
    // drops the fraction.
    read(`a${run.repeat(LENGTH / run.length)}\n\0`);
    expect(process.cpuUsage(before).user).toBeLessThan(LIMIT_IN_MICROSECONDS);
  }
});
