import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import type { KeepAwake } from './contract';

let holders = 0;

/** Each holder has a name of its own, so that the end of one takes the light from no other. */
export const keepAwake: KeepAwake = () => {
  holders += 1;
  const holder = `holder ${holders}`;
  const started = activateKeepAwakeAsync(holder).catch(() => undefined);
  return () => void started.then(() => deactivateKeepAwake(holder)).catch(() => undefined);
};
