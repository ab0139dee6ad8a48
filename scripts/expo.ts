import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

import type { Settings } from './settings.ts';

export const EXPO_CLI = fileURLToPath(new URL('../node_modules/expo/bin/cli', import.meta.url));

export const expoEnv = (settings: Settings = {}) => ({
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  ...settings,
});

/** Runs an Expo command and returns what it printed. A failure shows that and ends the script. */
export function expo(args: string[], settings: Settings, cwd?: string): string {
  const { status, stdout, stderr } = spawnSync(process.execPath, [EXPO_CLI, ...args], {
    cwd,
    env: expoEnv({ EXPO_NO_DOTENV: '1', ...settings }),
    encoding: 'utf8',
    maxBuffer: Infinity,
  });
  if (status === 0) return stdout + stderr;
  console.error(stdout, stderr);
  process.exit(status ?? 1);
}
