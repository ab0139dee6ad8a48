/*
 * Registers useBase64Fonts with the framework as a custom hook, under its own name.
 */
import type { Overrides } from '@framework/assembly/overrides';

import { useBase64Fonts } from '../theme/useBase64Fonts';

export const themeOverrides: Overrides = { customHooksMap: { useBase64Fonts } };
