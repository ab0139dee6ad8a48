/*
 * Settles the shop's domain at load, with a fallback for an empty setting.
 */
import { getBuildConfig } from '@framework/platform/buildConfig';

export const webShopDomain = getBuildConfig().LINKING_DOMAIN || 'halvenor.example';
