/*
 * Reads a list's key from an action's meta, as a string.
 */
import type { RequestMeta } from '@framework/core/store/actions';

export const listIdOf = (meta?: RequestMeta): string => String(meta?.reducerId ?? '');
