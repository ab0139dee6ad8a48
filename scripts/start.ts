// Starts the sandbox and the app: in the browser or on a phone (`--android`, `--ios`). With
// `--sandbox-only` it starts no app.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import path from 'node:path';
import { createInterface } from 'node:readline';

import { createProjectHashAsync, SourceSkips } from 'expo/fingerprint';

import { demoSignIns, ONE_TIME_CODE, testCards } from '../sandbox/data/demo.ts';
import { listen } from '../sandbox/listen.ts';
import { EXPO_CLI, expoEnv } from './expo.ts';
import { sandboxPort } from './settings.ts';

// Comes before the constants below, which read process.env at once. Variables that the shell has
// already set win over those in the file.
if (existsSync('.env')) process.loadEnvFile();

/**
 * `||` also replaces an empty value, so `APP_PORT=` in .env still gives 8081.
 */
const appPort = Number(process.env.APP_PORT || 8081);
/**
 * Undefined means the browser. If both flags are given, Android wins, as it is first in the list.
 */
const phone = (['android', 'ios'] as const).find((os) => process.argv.includes(`--${os}`));
const androidSdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
const withApp = !process.argv.includes('--sandbox-only');

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

/**
 * Tries the port by listening on it for a moment. `once` rejects when the server emits an error
 * instead, and the script then ends before anything has started.
 */
async function requireFreePort(port: number, setting: string) {
  const probe = createServer();
  await once(probe.listen(port), 'listening').catch(() =>
    stop(`Port ${port} is taken. Stop what is using it, or choose another with ${setting}.`),
  );
  // The port must be free again before the sandbox or Expo listens on it.
  await once(probe.close(), 'close');
}

function welcome(origin: string) {
  const lines = [
    ...(withApp && !phone
      ? [
          `Open http://localhost:${appPort} (add ?os=ios for an iPhone)`,
          'The first load takes a minute or so.',
        ]
      : []),
    `The sandbox is at ${origin}`,
    '',
    'Sign in as',
    ...Object.values(demoSignIns).map(
      ({ email, password, note }) => `  ${email}  ${password}  (${note})`,
    ),
    'Pay with',
    ...Object.values(testCards).map(
      ({ number, expiry, cvv, note }) => `  ${number}  ${expiry}  ${cvv}  (${note})`,
    ),
    `One-time codes are ${ONE_TIME_CODE}. Codes and e-mails that the sandbox sends show here.`,
  ];
  console.log(`\n${lines.join('\n')}\n`);
}

/** Expo generates a native project that is missing, but never brings an old one up to date. */
async function removeOutdatedProject(os: 'android' | 'ios') {
  const stamp = `.expo/${os}-project`;
  // The hash covers one platform's native inputs. Changes to the Expo config's `extra` section are
  // skipped, so they do not cost a new native build.
  const hash = await createProjectHashAsync('.', {
    platforms: [os],
    sourceSkips: SourceSkips.ExpoConfigExtraSection,
  });
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === hash) return;
  // Also reached when there is no stamp yet; `force` keeps a missing folder from being an error.
  rmSync(os, { recursive: true, force: true });
  mkdirSync('.expo', { recursive: true });
  writeFileSync(stamp, hash);
}

/** The sandbox listens on this machine's loopback only, and the emulator may still be starting. */
function keepForwarding(sdk: string, port: string) {
  const adb = path.join(sdk, 'platform-tools', 'adb');
  let told = '';
  // Repeats for as long as the script runs, so an emulator that starts late or restarts gets its
  // forwarding too. The first try comes after five seconds.
  setInterval(() => {
    // When adb itself can't be started, `error` is set and there is no stderr to trim, so the
    // message looks at `error` first.
    const { error, status, stderr } = spawnSync(adb, ['reverse', port, port], { encoding: 'utf8' });
    const outcome =
      status === 0
        ? 'The phone reaches the sandbox.'
        : `The phone does not reach the sandbox yet: ${error?.message ?? stderr.trim()}`;
    // Only a change is printed, or the same line would appear every five seconds.
    if (outcome !== told) console.log(outcome);
    told = outcome;
  }, 5000);
}

if (phone === 'android' && !androidSdk) {
  stop('No Android SDK found. Install Android Studio and set ANDROID_HOME.');
}
await requireFreePort(sandboxPort(), 'SANDBOX_PORT');
if (withApp) await requireFreePort(appPort, 'APP_PORT');

/**
 * Matches lines that begin with a 2xx or 3xx status: one starting with `204 ` is kept quiet, while
 * one starting with `404 ` or with plain words is printed.
 */
const isServedRequest = (line: string) => /^[23]\d\d /.test(line);
const sandbox = await listen({
  port: sandboxPort(),
  log: (line) => isServedRequest(line) || console.log(`[sandbox] ${line}`),
});
welcome(sandbox.origin);

if (withApp) {
  // Has to finish before `run:android` or `run:ios`, which generates the project only if its
  // folder is gone.
  if (phone) await removeOutdatedProject(phone);
  const command = phone ? [`run:${phone}`] : ['start', '--web', '--localhost'];
  const app = spawn(process.execPath, [EXPO_CLI, ...command, '--port', String(appPort)], {
    env: expoEnv({ BROWSER: 'none' }),
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The trackers' debug lines would bury the codes and e-mails; the app's own console keeps them.
  createInterface(app.stdout).on('line', (line) => line.includes(' DEBUG ') || console.log(line));
  // The sandbox's server would keep this process alive after Expo has ended. The code is null when
  // a signal ended Expo, and that counts as success.
  app.on('exit', (code) => process.exit(code ?? 0));
  // The signal goes to Expo first; this script then ends through the exit handler above.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));
  if (phone === 'android' && androidSdk) keepForwarding(androidSdk, `tcp:${sandboxPort()}`);
}
