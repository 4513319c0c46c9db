import type { InterestKey } from '../types.ts';

/** How a member writes: `calm` people in full, polite sentences, `lively` ones as they talk to friends. */
export type Tone = 'calm' | 'lively';

export interface InterestTexts {
  hobby: string[];
  calm: string[];
  lively: string[];
  tweet: string[];
  datePlace: string[];
  goodPlace: string[];
}

/** Blanks that are filled in: {name}, {place} (lives there), {birth} (comes from there). */
export interface Voice {
  open: string[];
  /** By job id; a job without an entry is not spoken of. */
  job: Record<number, string[]>;
  home: string[];
  moved: string[];
  child: string[];
  wish: string[];
  close: string[];
}

export interface Language {
  interests: Record<InterestKey, InterestTexts>;
  voices: Record<Tone, Voice>;
  dreams: string[];
  tweets: string[];
  names: { female: string[]; male: string[] };
  /** Names of the list above that were in fashion before 1990. */
  olderNames: string[];
  schools: string[];
}
