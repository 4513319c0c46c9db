import type { ShowInPhoneFrame } from './contract';

/** A phone needs none. */
export const showInPhoneFrame: ShowInPhoneFrame = () => false;
