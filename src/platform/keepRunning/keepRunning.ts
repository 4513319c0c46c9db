import { PermissionsAndroid, Platform } from 'react-native';

import { inFront } from '../appState/inFront';
import type { KeepRunning, Notice } from './contract';

/** Android ends the client itself when a service takes longer to begin. */
const patienceMs = 10_000;

/** Services follow each other: Android also ends a client that stops one before it has begun. */
let last: Promise<unknown> = Promise.resolve();

async function serve({ title, text, color }: Notice, isOver: () => boolean, over: Promise<void>) {
  // It wouldn't load on an iPhone, which has no native half of it.
  const { default: service } = await import('react-native-background-actions');
  // Without the one or the other Android ends the client.
  if (!(await PermissionsAndroid.check('android.permission.RECORD_AUDIO'))) return;
  await inFront();
  if (isOver()) return;
  await new Promise<void>((begun, refused) => {
    const timer = setTimeout(begun, patienceMs);
    const task = () => {
      clearTimeout(timer);
      begun();
      return new Promise<void>(() => undefined); // Only `stop` ends it.
    };
    const options = {
      taskName: 'keepRunning',
      taskTitle: title,
      taskDesc: text,
      taskIcon: { name: 'quorelicon', type: 'drawable' },
      color,
      foregroundServiceType: ['microphone' as const],
    };
    service.start(task, options).catch(refused);
  });
  await over;
  await service.stop();
}

/** iPhones need no more than the client's right to play sound in the background. */
export const keepRunning: KeepRunning = (notice) => {
  if (Platform.OS !== 'android') return () => undefined;
  let isOver = false;
  let end: () => void = () => undefined;
  const over = new Promise<void>((resolve) => (end = resolve));
  // Without it, the call goes on for as long as the client is in front.
  last = last.then(() => serve(notice, () => isOver, over)).catch(() => undefined);
  return () => {
    isOver = true;
    end();
  };
};
