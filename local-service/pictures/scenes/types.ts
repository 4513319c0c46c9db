import type { Dice } from '../../members/dice.ts';
import type { Garment, Pose } from '../person/types.ts';

export interface Light {
  /** The side that the main light comes from: -1 left, 1 right. */
  from: -1 | 1;
  /** Colour of the edge that the light draws around the person. */
  rim: string;
  /** 0 to 1. */
  strength: number;
  /** Factors for red, green and blue that put the person into the air of the place. */
  air: readonly [red: number, green: number, blue: number];
  /** Colour of the side that lies in the shadow. */
  shade: string;
}

export interface Backdrop {
  /** Drawn on 960 x 1200, with 60 more on every side for the blur. */
  far: string;
  blur: number;
  /** What a picture without a person is about. */
  sharp?: string;
  /** Things between the person and the camera. */
  near?: string;
  nearBlur?: number;
  light: Light;
  /** Laid over everything, as film and lens would. */
  grade: { color: string; share: number };
}

type Season = 'warm' | 'cold' | 'any';

export interface Scene {
  draw: (dice: Dice) => Backdrop;
  wear?: readonly Garment[];
  season?: Season;
  /** Colours of clothes that go well with the place. */
  colors: readonly string[];
  /** How large the person may be: 1 shows her down to the hips, 2 little more than the face. */
  scale: readonly [from: number, to: number];
  hands?: Pose['hands'];
  /** Worth being looked at: some turn their back to the camera here. */
  view?: boolean;
}
