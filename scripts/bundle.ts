/*
 * Proves that a release can be built. Three checks run side by side: the libraries of the Android
 * project, the exported bundles, and native projects generated in a copy. Each hands back a list
 * of faults instead of stopping at the first, and the end of the script joins the lists into one
 * `Advice`. A command that fails outright throws its own `Advice` with the log, as there is
 * nothing left to examine.
 */
import { globSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { permissionTexts } from '../plugins/permissionTexts.ts';
import { unbuildableLibraries } from './lib/androidLibraries.ts';
import { inCopy } from './lib/copy.ts';
import { nameTexts } from './lib/page.ts';
import { run } from './lib/processes.ts';
import { Advice, main, quietExpo, readSettings, root } from './lib/project.ts';

const output = join(root, 'dist');

/** Collects what is missing, so that one run names all of it. */
class Proof {
  readonly missing: string[] = [];

  /**
   * Never throws: a condition that fails only adds its name, and the checks after it still run.
   */
  holds(what: string, condition: boolean): void {
    if (!condition) this.missing.push(what);
  }
}

async function exportBundles(): Promise<string[]> {
  const { code, output: log } = await run('expo', ['export', '--platform', 'all', '--output-dir', output], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
  if (code !== 0) throw new Advice(`The bundles could not be built:\n${log}`);
  nameTexts(output);

  const proof = new Proof();
  for (const platform of ['android', 'ios', 'web']) {
    // The phones get Hermes bytecode, the browser plain JavaScript.
    const ending = platform === 'web' ? 'js' : 'hbc';
    const bundles = globSync(`_expo/static/js/${platform}/**/*.${ending}`, { cwd: output });
    // No matching file gives a sum of 0, so an absent bundle and an empty one are both reported as
    // missing.
    const bytes = bundles.reduce((sum, file) => sum + statSync(join(output, file)).size, 0);
    proof.holds(`a bundle for ${platform}`, bytes > 0);
    console.log(`${platform.padEnd(8)} ${(bytes / 1024 / 1024).toFixed(1)} MB in ${bundles.length} files`);
  }
  return proof.missing;
}

/** Generates the native projects in a copy: nothing of them stays in the project, which always makes them anew. */
const generateNativeProjects = () =>
  inCopy(async (copy) => {
    // Services that start with the native project have to find their place in it, whether or not there is a key.
    const keys = { BUGSNAG_API_KEY: 'proof', KARTE_APP_KEY: 'proof' };
    const { code, output: log } = await run('expo', ['prebuild', '--no-install', copy], {
      ...quietExpo,
      ...keys,
    });
    if (code !== 0) throw new Advice(`The native projects could not be generated:\n${log}`);
    return examine(copy);
  });

function examine(folder: string): string[] {
  const proof = new Proof();
  // A file that isn't there reads as empty text. Each `includes` on it is then false, and the run
  // lists what is missing instead of breaking off. Of several matches, only the first is read.
  const read = (path: string) => {
    const [file] = globSync(path, { cwd: folder });
    return file === undefined ? '' : readFileSync(join(folder, file), 'utf8');
  };
  const resources = 'android/app/src/main/res';

  const info = read('ios/*/Info.plist');
  for (const [key, texts] of Object.entries(permissionTexts)) {
    // Both are needed: the key alone could stand there with another text.
    proof.holds(`${key} on iOS`, info.includes(key) && info.includes(texts.en));
    proof.holds(`${key} in Japanese`, read('ios/*/Supporting/ja.lproj/InfoPlist.strings').includes(texts.ja));
    proof.holds(
      `${key} in Indonesian`,
      read('ios/*/Supporting/id.lproj/InfoPlist.strings').includes(texts.id),
    );
  }
  proof.holds('calls in the background on iOS', info.includes('<string>audio</string>'));
  proof.holds('the scheme quorel:// on iOS', info.includes('<string>quorel</string>'));
  proof.holds(
    'the icon on iOS',
    read('ios/*/Images.xcassets/AppIcon.appiconset/Contents.json').includes('.png'),
  );

  const atStart = read('ios/*/AppDelegate.swift');
  // The "proof" in the last of these is the key that `generateNativeProjects` sets; the two have
  // to change together.
  for (const start of ['Bugsnag.start()', 'import KarteCore', 'KarteApp.setup(appKey: "proof")'])
    proof.holds(`"${start}" on iOS`, atStart.includes(start));

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // The closing quote in the search keeps a longer permission name that begins the same from
  // counting.
  for (const permission of ['CAMERA', 'RECORD_AUDIO', 'READ_CONTACTS', 'READ_MEDIA_IMAGES']) {
    proof.holds(
      `the permission ${permission} on Android`,
      manifest.includes(`android.permission.${permission}"`),
    );
  }
  proof.holds('the scheme quorel:// on Android', manifest.includes('android:scheme="quorel"'));
  proof.holds(
    'the icon on Android',
    read(`${resources}/mipmap-anydpi-v26/ic_launcher.xml`).includes('foreground'),
  );
  // Any density will do here, as the folder's name may end in whatever follows "drawable".
  proof.holds(
    'the drawable "quorelicon"',
    globSync(`${resources}/drawable*/quorelicon.png`, { cwd: folder }).length > 0,
  );
  return proof.missing;
}

main(async () => {
  readSettings();
  console.log('Building the release bundles and the native projects…');
  // The order of the results matters: the first list holds complete sentences about libraries and
  // is taken out, while the other two hold bare names that get "missing: " in front.
  const [unbuildable, ...missing] = await Promise.all([
    unbuildableLibraries(),
    exportBundles(),
    generateNativeProjects(),
  ]);
  const faults = [...unbuildable, ...missing.flat().map((what) => `missing: ${what}`)];
  if (faults.length > 0)
    throw new Advice(`What was built won't do:\n${faults.map((fault) => `- ${fault}`).join('\n')}`);
  // Reached only without faults, so these lines may state as fact what was checked above.
  console.log('The native projects have their permission texts, URL scheme, icons and notification icon.');
  console.log('Every library of the Android project has a build script that Gradle can read.');
  console.log('The bundles are in dist/.');
});
