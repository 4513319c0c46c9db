import { globSync } from 'node:fs';
import { join } from 'node:path';

import type { Member } from './member.ts';
import type { Service } from './service.ts';

export interface JourneyOptions {
  /** The named state that the service is put into first. */
  situation?: string | string[];
  /** The ready members that the situation is about; all when left out. */
  members?: string[];
  /** The language that the phone is set to. */
  language?: 'ja' | 'en' | 'id' | 'pt';
  viewport?: { width: number; height: number };
  /**
   * What the member lets the client use, such as `['camera']`; all that isn't named is refused. Without it, every
   * question is answered with yes, by a drawn camera and a tone.
   */
  permissions?: string[];
  /** Where the phone is; by its language, if nothing else is said. */
  timeZone?: string;
  /** Problems in the console that belong to the journey. */
  ignores?: RegExp[];
}

export interface Scene {
  service: Service;
  /** A further member with a phone of their own at the same service. */
  another: (
    options?: Pick<JourneyOptions, 'language' | 'viewport' | 'timeZone' | 'permissions'>,
  ) => Promise<Member>;
}

export interface Journey extends JourneyOptions {
  name: string;
  file: string;
  walk: (member: Member, scene: Scene) => Promise<void>;
}

const journeys: Journey[] = [];
let loading = '';

/** Registers a journey: what a member does from a named situation on, and what they see. */
export function journey(name: string, options: JourneyOptions, walk: Journey['walk']): void {
  if (journeys.some((other) => other.name === name)) throw new Error(`Two journeys are called "${name}".`);
  journeys.push({ name, file: loading, ...options, walk });
}

export async function loadJourneys(folder: string): Promise<readonly Journey[]> {
  for (loading of globSync('**/*.ts', { cwd: folder }).sort()) await import(join(folder, loading));
  return journeys;
}
