/*
 * Without a device position the promise stays pending, with no error.
 */
import type { Position } from './position';
import { device } from './standIns/device';

export function getPosition(): Promise<Position> {
  return new Promise((resolve) => device.position && resolve(device.position));
}
