/*
 * Chooses the hair drawing: the headscarf whenever the style is hijab, otherwise women's or men's
 * hair with dice seeded from the look.
 */
import { Dice } from '../../members/dice.ts';
import { hijab } from './hijab.ts';
import { men } from './mensHair.ts';
import type { Hair } from './strands.ts';
import type { Look, Pose } from './types.ts';
import { women } from './womensHair.ts';

export function hair(look: Look, pose: Pose, scarf: string): Hair {
  const dice = new Dice(look.seed);
  if (look.hairStyle === 'hijab') return hijab(scarf, pose);
  return look.sex === 'female' ? women(look, pose, dice) : men(look, pose, dice);
}
