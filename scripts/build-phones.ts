// Goes as far towards a phone build as a machine without the phones' SDKs can: the Hermes bundles
// and the generated projects.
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
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { expo } from './expo.ts';
import {
  basics,
  googleFiles,
  kits,
  LINKING_DOMAIN,
  type ProjectContents,
  sandboxLinks,
} from './phoneProjects.ts';
import { developmentSettings, type Settings } from './settings.ts';

/**
 * Exports both platforms in one run, then uses each source map to prove that no sandbox or browser
 * source was bundled.
 */
function buildBundles() {
  expo(
    ['export', '-p', 'android', '-p', 'ios', '--source-maps', '--output-dir', 'dist/phones'],
    developmentSettings(),
  );

  for (const platform of ['android', 'ios']) {
    // No match leaves `bundle` undefined, which the assertion turns into a readable failure.
    const [bundle] = globSync(`dist/phones/_expo/static/js/${platform}/*.hbc`);
    assert(bundle, `No Hermes bundle for ${platform}`);

    const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
    // `sandbox/settings.ts` or `src/Button.web.tsx` would count as a stray. Packages in
    // `node_modules` are exempt, whatever their files are called.
    const strays = sources.filter(
      (file) =>
        !file.includes('node_modules') && /^\/?sandbox\/|\/standIns\/|\.web\.tsx?$/.test(file),
    );
    assert.deepEqual(strays, [], `The ${platform} bundle holds sandbox or browser code`);
    console.log(`Built the ${platform} bundle: ${(statSync(bundle).size / 1e6).toFixed(1)} MB`);
  }
}

/**
 * Runs the work in a temporary folder, so that `prebuild --clean` replaces native projects there
 * and not in the working tree.
 */
function inProjectCopy(run: (folder: string) => void) {
  const folder = mkdtempSync(path.join(tmpdir(), 'halvenor-prebuild-'));
  try {
    for (const file of ['package.json', 'app.config.ts'])
      copyFileSync(file, path.join(folder, file));
    for (const room of ['node_modules', 'framework', 'sandbox', 'scripts', 'src']) {
      // A junction needs an absolute target, hence `path.resolve`. The type matters on Windows
      // only.
      symlinkSync(path.resolve(room), path.join(folder, room), 'junction');
    }
    run(folder);
  } finally {
    // Runs after a failed check too. Removing the folder deletes the links, not the folders they
    // point to.
    rmSync(folder, { recursive: true, force: true });
  }
}

function generateProjects(folder: string, kitSettings: Settings) {
  const template = path.resolve('node_modules/expo/template.tgz');
  const printed = expo(
    ['prebuild', '--clean', '--no-install', '--template', template],
    { LINKING_DOMAIN_KW: `https://${LINKING_DOMAIN}/`, ...kitSettings },
    folder,
  );
  // Lines that start with "- " or "✔ " are progress; any other non-empty line counts as a warning
  // and fails the build.
  const warnings = printed.split('\n').filter((line) => line && !/^[-✔] /.test(line));
  assert.deepEqual(warnings, [], 'The projects were generated with warnings');
}

/**
 * With `areExpected` false the same texts must be absent. The file itself has to exist either way,
 * since reading a missing one throws.
 */
function checkProjects(folder: string, contents: ProjectContents, areExpected = true) {
  for (const [file, texts] of Object.entries(contents)) {
    const found = readFileSync(path.join(folder, file), 'utf8');
    for (const text of texts) {
      const problem = areExpected ? 'lacks' : 'should not have';
      assert.equal(found.includes(text), areExpected, `${file} ${problem} ${text}`);
    }
  }
}

/** With the kits' settings each kit is set up natively; without them nothing of it may start. */
function buildProjects() {
  inProjectCopy((folder) => {
    // The first round has no kit settings, so the kits' texts can be checked for absence before
    // the second round brings them in.
    generateProjects(folder, {});
    checkProjects(folder, basics);
    for (const picture of [
      'mipmap-xxhdpi/ic_launcher.webp',
      'drawable-xxhdpi/splashscreen_logo.png',
    ]) {
      const file = path.join('android/app/src/main/res', picture);
      assert(existsSync(path.join(folder, file)), `The Android project lacks ${picture}`);
    }
    for (const contents of [sandboxLinks, ...kits.map((kit) => kit.contents)]) {
      checkProjects(folder, contents, false);
    }
    console.log('Generated and checked the Android and iOS projects');

    // These files are written only now, after the round without kits and before the projects are
    // generated again.
    for (const [file, content] of Object.entries(googleFiles)) {
      writeFileSync(path.join(folder, file), content);
    }
    // Merges the settings of all kits into one object; if two kits set the same key, the later one
    // wins.
    generateProjects(folder, Object.assign({}, ...kits.map((kit) => kit.settings)));
    for (const contents of [basics, ...kits.map((kit) => kit.contents)]) {
      checkProjects(folder, contents);
    }
    console.log(`Generated and checked them with ${kits.map(({ name }) => name).join(', ')}`);
  });
}

// A failed assertion throws, so the projects are not generated when a bundle check fails.
buildBundles();
buildProjects();
