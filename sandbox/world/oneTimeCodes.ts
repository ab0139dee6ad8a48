import { ONE_TIME_CODE } from '../data/demo.ts';
import { refuse } from '../http/errors.ts';
import { lazyState } from './lazyState.ts';
import type { World } from './World.ts';

const awaitedOf = lazyState(() => new Set<string>());

/** `purpose` stands for the address in `spendCode`, where one address gets codes for several things. */
export function sendCode(world: World, to: string, purpose = to) {
  awaitedOf(world).add(purpose);
  world.send({ to, subject: 'Your verification code', code: ONE_TIME_CODE });
}

/** A code works once, and only where it was sent. */
export function spendCode(world: World, to: string, code?: string) {
  if (code !== ONE_TIME_CODE || !awaitedOf(world).delete(to))
    refuse(412, 'ERROR_OTP_INVALID', 'The code is wrong');
}

const provenOf = lazyState(() => new Set<string>());

/** Remembers that this shopper has entered the code that went to that number or address. */
export const noteProof = (world: World, shopperId: string, to: string) =>
  void provenOf(world).add(`${shopperId} ${to}`);

export const hasProven = (world: World, shopperId: string, to: string) =>
  provenOf(world).has(`${shopperId} ${to}`);
