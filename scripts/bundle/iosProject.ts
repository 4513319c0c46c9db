/*
 * Searches the text of the generated iPhone project's files for what a release needs and returns a
 * line for each thing that isn't there. The permission texts come from the plugins' own table, so
 * a changed wording is expected here without an edit.
 */
import { permissionTexts } from '../../plugins/permissionTexts.ts';
import { missing } from './missing.ts';
import type { Generated } from './nativeProjects.ts';

/** What the generated iPhone project lacks. */
export function iosFaults({ read }: Generated): string[] {
  // The star stands for the app's folder, which keeps the project's name out of the checks.
  const info = read('ios/*/Info.plist');
  const atStart = read('ios/*/AppDelegate.swift');
  const updates = read('ios/*/Supporting/Expo.plist');
  const localized = (language: string) => read(`ios/*/Supporting/${language}.lproj/InfoPlist.strings`);

  // One key can give up to three lines, since the English text is in Info.plist and each
  // translation has its own file.
  return [
    ...Object.entries(permissionTexts).flatMap(([key, texts]) =>
      missing({
        [`${key} on iOS`]: info.includes(key) && info.includes(texts.en),
        [`${key} in Japanese`]: localized('ja').includes(texts.ja),
        [`${key} in Indonesian`]: localized('id').includes(texts.id),
      }),
    ),
    ...missing({
      'calls in the background on iOS': info.includes('<string>audio</string>'),
      'the scheme quorel:// on iOS': info.includes('<string>quorel</string>'),
      'the web site that iOS opens in the client':
        read('ios/*/*.entitlements').includes('applinks:web.example'),
      'the icon on iOS': read('ios/*/Images.xcassets/AppIcon.appiconset/Contents.json').includes('.png'),
      'the start of the crash reports on iOS': atStart.includes('Bugsnag.start()'),
      'the start of the marketing service on iOS':
        atStart.includes('import KarteCore') && atStart.includes('KarteApp.setup(appKey: "proof")'),
      'updates over the air on iOS':
        /<key>EXUpdatesEnabled<\/key>\s*<true\/>/.test(updates) &&
        updates.includes('https://updates.example') &&
        updates.includes('file:fingerprint'),
    }),
  ];
}
