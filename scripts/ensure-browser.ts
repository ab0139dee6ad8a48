/*
 * Installs Chromium if none can be found, and ends with status 1 if that did not help.
 */
import { spawnSync } from 'node:child_process';

import { findChromium } from './chromium.ts';

if (!findChromium()) {
  console.log('Installing Chromium…');
  // Windows has no `getuid`, so it takes the Playwright branch.
  const install =
    process.getuid?.() === 0
      ? 'apt-get update -qq && apt-get install -y -qq chromium-headless-shell'
      : 'npx playwright install chromium';
  spawnSync(install, { shell: true, stdio: 'inherit' });
}

if (!findChromium()) {
  console.error('The browser tests need Chromium. Install it, or point CHROMIUM_PATH at it.');
  process.exit(1);
}
