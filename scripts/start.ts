// Starts the sandbox and the app: in the browser, on Android (`--android`), or the sandbox alone.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';

import { demoSignIns, ONE_TIME_CODE, testCards } from '../sandbox/data/demo.ts';
import { listen } from '../sandbox/listen.ts';
import { EXPO_CLI, expoEnv } from './expo.ts';
import { sandboxPort } from './settings.ts';

if (existsSync('.env')) process.loadEnvFile();

const appPort = Number(process.env.APP_PORT || 8081);
const isAndroid = process.argv.includes('--android');
const withApp = !process.argv.includes('--sandbox-only');

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

async function requireFreePort(port: number, setting: string) {
  const probe = createServer();
  await once(probe.listen(port), 'listening').catch(() =>
    stop(`Port ${port} is taken. Stop what is using it, or choose another with ${setting}.`),
  );
  await once(probe.close(), 'close');
}

function welcome(origin: string) {
  const lines = [
    ...(withApp && !isAndroid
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

if (isAndroid && !process.env.ANDROID_HOME && !process.env.ANDROID_SDK_ROOT) {
  stop('No Android SDK found. Install Android Studio and set ANDROID_HOME.');
}
await requireFreePort(sandboxPort(), 'SANDBOX_PORT');
if (withApp) await requireFreePort(appPort, 'APP_PORT');

const isServedRequest = (line: string) => /^[23]\d\d /.test(line);
const sandbox = await listen({
  port: sandboxPort(),
  log: (line) => isServedRequest(line) || console.log(`[sandbox] ${line}`),
});
welcome(sandbox.origin);

if (withApp) {
  const command = isAndroid ? ['run:android'] : ['start', '--web', '--localhost'];
  const app = spawn(process.execPath, [EXPO_CLI, ...command, '--port', String(appPort)], {
    env: expoEnv({ BROWSER: 'none' }),
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // The trackers' debug lines would bury the codes and e-mails; the app's own console keeps them.
  createInterface(app.stdout).on('line', (line) => line.includes(' DEBUG ') || console.log(line));
  app.on('exit', (code) => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => app.kill(signal));

  // The sandbox listens on this machine's loopback only, and the emulator may still be starting.
  const forward = `tcp:${sandboxPort()}`;
  if (isAndroid) setInterval(() => spawnSync('adb', ['reverse', forward, forward]), 5000);
}
