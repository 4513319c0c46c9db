// oxlint-disable-next-line no-restricted-imports -- only a type, of the build that fills the settings in
import type { BuildSettings } from '../../../scripts/build-settings';

/** What this build was given to work with; an empty text switches its service off. */
export type Settings = Readonly<BuildSettings>;
