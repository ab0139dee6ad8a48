/** Unlike `opacity`, this also takes the view out of the keyboard's reach. */
export const concealedStyle: object = { visibility: 'hidden' };
