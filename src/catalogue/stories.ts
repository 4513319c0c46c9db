/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

/**
 * A component's states, each by its name. They stand beside the component in `<Name>.stories.tsx` as
 * `export const stories`, and are part of no build but the catalogue's.
 */
export type Stories = Readonly<Record<string, ComponentType>>;

const files = require.context('..', true, /\.stories\.tsx$/);

/** Every component that has stories, by name. */
export const components = files
  .keys()
  .map((path) => ({
    name: path.replace(/^.*\/(.+)\.stories\.tsx$/, '$1'),
    load: () => files<{ stories: Stories }>(path).stories,
  }))
  .sort((one, other) => one.name.localeCompare(other.name));
