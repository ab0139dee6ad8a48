/*
 * Holds the English labels for a countdown timer and the video controls.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * Each `counted` call adds seven keys, the plain one and six forms. "Min" and "Sec" are given
 * twice so that their plural stays unchanged.
 */
export const contentBlocks = {
  countdownTimer: {
    ...counted('days', plural('Day')),
    ...counted('hours', plural('Hour')),
    ...counted('min', plural('Min', 'Min')),
    ...counted('sec', plural('Sec', 'Sec')),
  },
  video: { play: 'Play video', pause: 'Pause video' },
};
