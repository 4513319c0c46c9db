import type { BuildSettings } from '../../../scripts/build-settings';

/** What this build was given to work with; an empty text switches its service off. */
export type Settings = Readonly<BuildSettings>;
