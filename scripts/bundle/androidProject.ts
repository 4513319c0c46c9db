/*
 * Searches the text of the generated Android project's files and returns one sentence for each
 * expectation that fails; it throws nothing for them itself. Most expectations are entries of a
 * record whose key is the wording of the fault and whose value says whether it holds. Permissions
 * and launcher icons have checks of their own, whose sentences join the same list. A file that
 * isn't found reads as empty text, so whatever is looked for in it is reported as missing.
 */
import { missing } from './missing.ts';
import type { Generated } from './nativeProjects.ts';
import { permissionFaults, permissionsIn } from './permissions.ts';

/** What the client itself asks for. */
const permissions = ['CAMERA', 'RECORD_AUDIO', 'BLUETOOTH_CONNECT', 'READ_CONTACTS', 'WAKE_LOCK'];

/** What the generated Android project lacks. */
export function androidFaults({ read, has }: Generated): string[] {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // The debug and release builds have manifests beside the main one. They are read apart, because
  // a permission may be refused in one build and asked for in the other.
  const permissionsOf = (build: string) =>
    permissionsIn(read(`android/app/src/${build}/AndroidManifest.xml`));
  const activity = read('android/app/src/main/java/**/MainActivity.kt');
  const buildScript = read('android/app/build.gradle');
  const resources = 'android/app/src/main/res';
  // An entry with a highest version is in neither list, so a permission of the client's own that
  // is capped this way would be reported as missing.
  const { asked, refused } = permissionsIn(manifest);

  return [
    ...permissions.flatMap((name) =>
      missing({ [`the permission ${name} on Android`]: asked.includes(name) }),
    ),
    ...permissionFaults(manifest).map((fault) => `The Android project ${fault}`),
    ...iconsWithoutLinks(manifest),
    ...missing({
      'the scheme quorel:// on Android': manifest.includes('android:scheme="quorel"'),
      'the web site that Android opens in the client': manifest.includes('android:host="web.example"'),
      'the icon on Android': read(`${resources}/mipmap-anydpi-v26/ic_launcher.xml`).includes('foreground'),
      'the drawable "quorelicon"': has(`${resources}/drawable*/quorelicon.png`),
      'pushes on Android':
        has('android/app/google-services.json') && buildScript.includes("'com.google.gms.google-services'"),
      "a list of recent apps that doesn't show what members read": activity.includes(
        'setRecentsScreenshotEnabled(false)',
      ),
      'calls that go on while an Android phone is locked':
        /<service [^>]*BackgroundActionsTask"[^>]*"microphone"/.test(manifest),
      // Its library is a binary one: what that asks for is seen only in the finished client.
      'the refusal of screen sharing on Android': refused.includes('FOREGROUND_SERVICE_MEDIA_PROJECTION'),
      'the permission to draw over other apps in debug builds only':
        permissionsOf('release').refused.includes('SYSTEM_ALERT_WINDOW') &&
        permissionsOf('debug').asked.includes('SYSTEM_ALERT_WINDOW') &&
        !refused.includes('SYSTEM_ALERT_WINDOW'),
      'updates over the air on Android':
        /updates\.ENABLED" android:value="true"/.test(manifest) &&
        manifest.includes('https://updates.example') &&
        read(`${resources}/values/strings.xml`).includes('file:fingerprint'),
    }),
  ];
}

/** With another icon, only that one's activity is there: links that it doesn't know would open nothing. */
export function iconsWithoutLinks(manifest: string): string[] {
  // The opening tag may not end in a slash, or a self-closing activity would be joined to the next
  // one's closing tag. The group at the end repeats what followed the word activity: an alias ends
  // at its own closing tag, and for a plain activity the group is empty.
  const launchers = [...manifest.matchAll(/<activity(-alias)?\b[^>]*[^/]>[^]*?<\/activity\1>/g)]
    .filter(([activity]) => activity.includes('android.intent.category.LAUNCHER'))
    .map(([activity]) => ({
      name: /android:name="([^"]+)"/.exec(activity)?.[1],
      links: [...activity.matchAll(/<data [^>]*>/g)].map(([link]) => link),
    }));
  // The measure is what all launchers open together. If .Main has client and https and an alias
  // only https, the alias is named for client. Tags are compared as whole text, so the same
  // attributes in another order make another link. A single launcher can't lack anything.
  const links = new Set(launchers.flatMap((launcher) => launcher.links));
  return launchers.flatMap(({ name, links: known }) =>
    [...links].flatMap((link) => (known.includes(link) ? [] : [`The icon ${name} doesn't open ${link}`])),
  );
}
