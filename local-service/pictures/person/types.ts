import type { Sex } from '../../members/types.ts';

export type HairStyle =
  | 'long'
  | 'wavy'
  | 'bob'
  | 'ponytail'
  | 'bun'
  | 'short'
  | 'hijab'
  | 'crop'
  | 'sidePart'
  | 'centerPart'
  | 'swept'
  | 'curly';

export type Fringe = 'full' | 'airy' | 'side' | 'center' | 'none';

/** What stays the same in all pictures of one person. */
export interface Look {
  sex: Sex;
  skin: string;
  lip: string;
  hair: string;
  hairStyle: HairStyle;
  fringe: Fringe;
  /** 0 is a narrow chin, 1 a broad one. */
  jaw: number;
  /** Factors around 1. */
  eyeSize: number;
  eyeTilt: number;
  eyeOpen: number;
  eyeGap: number;
  /** Whether a fold shows above the eyes. */
  lidFold: boolean;
  browArch: number;
  mouthWidth: number;
  browWeight: number;
  faceWidth: number;
  build: number;
  glasses: 'none' | 'round' | 'square';
  beard: 'none' | 'stubble' | 'goatee';
  mole: number | null;
  earrings: boolean;
  age: number;
  seed: number;
}

export type Expression = 'smile' | 'laugh' | 'calm' | 'closed' | 'grin';

export type Garment =
  'tee' | 'knit' | 'turtleneck' | 'shirt' | 'hoodie' | 'jacket' | 'coat' | 'dress' | 'yukata' | 'batik';

export interface Outfit {
  garment: Garment;
  color: string;
  accent: string;
  scarf: string | null;
}

export interface Pose {
  /** -1 looks to the left edge of the picture, 1 to the right. */
  turn: number;
  /** Degrees that the head leans. */
  tilt: number;
  expression: Expression;
  /** -1 to 1, where the eyes go. */
  gaze: number;
  hands: 'down' | 'cup' | 'book' | 'camera' | 'iceCream' | 'peace';
  /** Seen from behind, looking at the view. */
  back: boolean;
}
