/*
 * Checks which slides survive preparation, when a set is shown, and when the what's-new pages
 * appear after an update.
 */
import { getVisibilityOfAppUpdateStepperFlow, prepareStepperData } from './steppers';
import type { Slide, StepperSet } from './types';

const slide = (title: string, changes?: Slide): Slide => ({
  status: 'active',
  imgUrl: 'picture',
  title,
  ...changes,
});
/**
 * Only a, c and f are usable: b is inactive, d has no picture and the fifth has no title.
 */
const steppers = [
  slide('a'),
  slide('b', { status: 'inactive' }),
  slide('c'),
  slide('d', { imgUrl: '' }),
  slide(''),
  slide('f'),
];

// A count of 3 first cuts the list to a, b and c, then drops b. Filtering first would have left a,
// c and f.
it.each<[string, StepperSet | undefined, string[], boolean]>([
  ['skips unusable slides', { status: 'active', steppers }, ['a', 'c', 'f'], true],
  ['cuts before it filters', { status: 'active', steppers, numberOfSlides: '3' }, ['a', 'c'], true],
  [
    'ignores a count that is no number',
    { status: 'active', steppers, numberOfSlides: 'all' },
    ['a', 'c', 'f'],
    true,
  ],
  ['keeps the slides of an inactive set', { status: 'draft', steppers }, ['a', 'c', 'f'], false],
  ['hides a set without slides', { status: 'active' }, [], false],
  ['hides a missing set', undefined, [], false],
])('%s', (_, set, titles, showStepper) => {
  expect(prepareStepperData(set)).toMatchObject({
    slides: titles.map((title) => ({ title })),
    showStepper,
  });
});

// A target of '1.2' matches version 1.2.0, but a match counts only right after an update. A
// missing version on either side hides the pages.
it.each([
  ['1.2.0', '1.2', true, true],
  ['1.2.0', '1.2.0', false, false],
  ['1.3.0', '1.2.0', true, false],
  ['1.2.0', undefined, true, false],
  [null, '1.2.0', true, false],
])("what's new at %s, aimed at %s, just updated: %s", (current, target, isUpdated, isVisible) => {
  expect(getVisibilityOfAppUpdateStepperFlow(current, target, isUpdated)).toBe(isVisible);
});
