import { missing } from './missing.ts';
import type { Generated } from './nativeProjects.ts';

const permissions = ['CAMERA', 'RECORD_AUDIO', 'READ_CONTACTS', 'READ_MEDIA_IMAGES'];

/** What the generated Android project lacks. */
export function androidFaults({ read, has }: Generated): string[] {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const resources = 'android/app/src/main/res';

  return [
    ...permissions.flatMap((name) =>
      missing({
        [`the permission ${name} on Android`]: manifest.includes(`android.permission.${name}"`),
      }),
    ),
    ...missing({
      'the scheme quorel:// on Android': manifest.includes('android:scheme="quorel"'),
      'the icon on Android': read(`${resources}/mipmap-anydpi-v26/ic_launcher.xml`).includes('foreground'),
      'the drawable "quorelicon"': has(`${resources}/drawable*/quorelicon.png`),
    }),
  ];
}
