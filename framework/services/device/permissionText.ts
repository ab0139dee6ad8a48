/*
 * Looks up permission texts in the locale service at each call.
 */
import { injectLocaleService } from '../inject';

export const permissionText = (key: string) => injectLocaleService().t(`common.permissions.${key}`);
