import { createAction } from '@reduxjs/toolkit';

/**
 * Put when a shopper's session ends: by signing out, deleting the account, expiry or a change of market.
 * Whatever was begun for her ends with it, so that no late answer reaches the next shopper.
 */
export const sessionEnded = createAction('SESSION_ENDED');

/**
 * Put when a guest signs in. Her favourites and sizes are marked as a guest's until her account has them, so
 * that they are not lost if she signs out before.
 */
export const guestSignedIn = createAction('GUEST_SIGNED_IN');

const memories = new Set<() => void>();

/** For what a workflow keeps about the shopper outside the store: `forget` runs as her session ends. */
export const forgetWithSession = (forget: () => void): void => void memories.add(forget);

export const forgetSession = (): void => memories.forEach((forget) => forget());
