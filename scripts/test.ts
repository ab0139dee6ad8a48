// Runs all checks, builds and tests. Many leave most cores idle, so those of a group run side by side.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { text } from 'node:stream/consumers';

const GROUPS = [
  // This one test has the app compiled for all others. Else each of Jest's workers would compile it anew.
  ['check', 'test:unit src/App.test.tsx', 'build:web'],
  ['test:unit', 'build:phones'],
  ['test:e2e'],
];

/** Only a group's first script writes as it goes. What the others print follows in one piece. */
async function run(script: string, isFirst: boolean) {
  const child = spawn(`npm run ${script} 2>&1`, {
    shell: true,
    stdio: ['inherit', isFirst ? 'inherit' : 'pipe', 'inherit'],
  });
  const [output, [code]] = await Promise.all([
    child.stdout ? text(child.stdout) : '',
    once(child, 'close'),
  ]);
  return { script, output, hasFailed: code !== 0 };
}

for (const group of GROUPS) {
  const failed: string[] = [];
  for (const running of group.map((script, index) => run(script, index === 0))) {
    const { script, output, hasFailed } = await running;
    process.stdout.write(output);
    if (hasFailed) failed.push(`npm run ${script}`);
  }
  if (failed.length > 0) {
    console.error(`Failed: ${failed.join(', ')}`);
    process.exitCode = 1;
    break;
  }
}
