// Goes as far towards a phone build as a machine without the phones' SDKs can: the Hermes bundles
// and the generated Android project.
import assert from 'node:assert/strict';
import {
  copyFileSync,
  existsSync,
  globSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { expo } from './expo.ts';
import { developmentSettings } from './settings.ts';

const LINKING_DOMAIN = 'shop.example.com';
const settings = { ...developmentSettings(), LINKING_DOMAIN };

function buildBundles() {
  expo(
    ['export', '-p', 'android', '-p', 'ios', '--source-maps', '--output-dir', 'dist/phones'],
    settings,
  );

  for (const platform of ['android', 'ios']) {
    const [bundle] = globSync(`dist/phones/_expo/static/js/${platform}/*.hbc`);
    assert(bundle, `No Hermes bundle for ${platform}`);

    const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
    const strays = sources.filter(
      (file) =>
        !file.includes('node_modules') && /^\/?sandbox\/|\/standIns\/|\.web\.tsx?$/.test(file),
    );
    assert.deepEqual(strays, [], `The ${platform} bundle holds sandbox or browser code`);
    console.log(`Built the ${platform} bundle: ${(statSync(bundle).size / 1e6).toFixed(1)} MB`);
  }
}

function prebuildAndroid() {
  const folder = mkdtempSync(path.join(tmpdir(), 'halvenor-prebuild-'));
  try {
    for (const file of ['package.json', 'app.config.ts'])
      copyFileSync(file, path.join(folder, file));
    for (const room of ['node_modules', 'framework', 'sandbox', 'scripts', 'src']) {
      symlinkSync(path.resolve(room), path.join(folder, room), 'junction');
    }
    const template = path.resolve('node_modules/expo/template.tgz');
    expo(
      ['prebuild', '--platform', 'android', '--no-install', '--template', template],
      settings,
      folder,
    );

    const main = path.join(folder, 'android/app/src/main');
    const manifest = readFileSync(path.join(main, 'AndroidManifest.xml'), 'utf8');
    for (const entry of [
      'android:scheme="halvenor"',
      `android:host="${LINKING_DOMAIN}"`,
      'android:supportsRtl="true"',
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.USE_BIOMETRIC',
    ]) {
      assert(manifest.includes(entry), `The Android manifest lacks ${entry}`);
    }
    for (const picture of [
      'mipmap-xxhdpi/ic_launcher.webp',
      'drawable-xxhdpi/splashscreen_logo.png',
    ]) {
      assert(existsSync(path.join(main, 'res', picture)), `The Android project lacks ${picture}`);
    }
    console.log('Generated and checked the Android project');
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

buildBundles();
prebuildAndroid();
