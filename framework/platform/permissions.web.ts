/*
 * Answers permission checks from the simulated device's settings, and passes requests on to be
 * answered elsewhere.
 */
import { isIOS } from './os';
import type { Permission, Permissions } from './permissions';
import { device } from './standIns/device';
import { answerPermissionRequest } from './standIns/recorders';

/**
 * With os 'android', both calls give 'unavailable' for Face ID without consulting the device.
 */
const isMissing = (permission: Permission) => permission === 'faceId' && !isIOS;

export const permissions: Permissions = {
  check: async (permission) =>
    isMissing(permission) ? 'unavailable' : device.permissions[permission],
  request: async (permission) =>
    isMissing(permission) ? 'unavailable' : answerPermissionRequest(permission),
};
