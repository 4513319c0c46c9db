/*
 * Refuses every choice with a rejected promise, never a synchronous throw.
 */
import type { SetLauncherIcon } from './contract';

export const setLauncherIcon: SetLauncherIcon = () =>
  Promise.reject(new Error('A browser has no launcher icon'));
