/*
 * Derives a fixed set of colours, hair, facial proportions and extras from a member's id, sex,
 * age, country and figure. lookOf seeds one Dice from the id and spends its draws on the tables
 * below, on chooseFringe and on numeric ranges. Because those draws share one Dice, the order of
 * calls is part of the result, and adding or moving a draw can change later features.
 */
import type { Member } from '../members/types.ts';
import { Dice } from '../members/dice.ts';
import { mix } from './color.ts';
import type { Fringe, HairStyle, Look } from './person/types.ts';

const skins: Record<Member['country'], readonly string[]> = {
  JP: ['#f8dfcd', '#f5d6c0', '#f2cdb3', '#eec3a5', '#e5b492'],
  ID: ['#ecc3a0', '#e2b088', '#d69e74', '#c98d63', '#b97c54'],
};

const hairs = ['#1c191c', '#231e1f', '#2c2423', '#3a2c26', '#4b372c'];
const dyedHairs = ['#6b4a36', '#7d5a42', '#8c6a4f', '#5b3d3a', '#6e5a4c'];

const womensHair: Record<'young' | 'grown', readonly (readonly [HairStyle, number])[]> = {
  young: [
    ['long', 30],
    ['wavy', 24],
    ['bob', 20],
    ['ponytail', 13],
    ['bun', 7],
    ['short', 6],
  ],
  grown: [
    ['bob', 32],
    ['short', 22],
    ['wavy', 20],
    ['long', 10],
    ['bun', 10],
    ['ponytail', 6],
  ],
};

const mensHair: Record<'young' | 'grown', readonly (readonly [HairStyle, number])[]> = {
  young: [
    ['short', 30],
    ['centerPart', 13],
    ['sidePart', 16],
    ['crop', 14],
    ['swept', 13],
    ['curly', 9],
  ],
  grown: [
    ['sidePart', 34],
    ['crop', 28],
    ['swept', 24],
    ['short', 14],
  ],
};

function chooseFringe(dice: Dice, style: HairStyle): Fringe {
  // Repeated entries tilt the pick: with a bun, none fills two of the three places. A hijab falls
  // through to the last line and still uses a draw.
  if (style === 'bun') return dice.pick(['none', 'airy', 'none']);
  if (style === 'ponytail') return dice.pick(['none', 'airy', 'side']);
  if (style === 'short') return dice.pick(['side', 'airy', 'full']);
  return dice.pick(['center', 'side', 'side', 'full', 'airy', 'airy']);
}

/** The features of a member; the same in every picture and at every start of the service. */
export function lookOf(member: Member): Look {
  const dice = new Dice(member.id * 7919 + 13);
  const { sex, age, country } = member;
  const skin = dice.pick(skins[country]);
  // The chance is reached only for women from ID; for everyone else the && stops before a draw is
  // spent.
  const veiled = sex === 'female' && country === 'ID' && dice.chance(0.45);
  const years = age >= 40 ? 'grown' : 'young';
  const style = veiled ? 'hijab' : dice.weighted(sex === 'female' ? womensHair[years] : mensHair[years]);
  const natural = dice.pick(hairs);
  const dyed = country === 'JP' && age < 45 && dice.chance(sex === 'female' ? 0.42 : 0.2);
  // Greying starts at 47 and gains 0.03 a year, up to 0.42 at 60. A man of 50 gets 4 * 0.03 =
  // 0.12, a woman 0.036.
  const greying = age > 46 ? Math.min(0.42, (age - 46) * 0.03) * (sex === 'male' ? 1 : 0.3) : 0;
  // A missing figure counts as 3, which leaves build to a draw; 1, 4 and 6 upwards fix it instead.
  const figure = member.choices.figureId ?? 3;
  const wearsGlasses = dice.chance(sex === 'female' ? 0.12 : 0.22);
  // Initialisers run from top to bottom and many draw from dice, so the order of these properties
  // matters as well.
  return {
    sex,
    age,
    skin,
    lip:
      sex === 'female'
        ? mix(dice.pick(['#dd7a70', '#cf5f5f', '#d98578', '#c9655c', '#e08a84']), skin, 0.12)
        : mix('#b8655a', skin, 0.55),
    hair: mix(dyed ? dice.pick(dyedHairs) : natural, '#b9b4b2', greying),
    hairStyle: style,
    fringe: chooseFringe(dice, style),
    jaw: sex === 'female' ? dice.between(0, 0.4) : dice.between(0.5, 1),
    eyeSize: dice.between(0.92, 1.1),
    eyeTilt: dice.between(-0.5, 1.1),
    eyeOpen: dice.between(0.84, 1.14),
    eyeGap: dice.between(-2.5, 3.5),
    lidFold: dice.chance(country === 'JP' ? 0.6 : 0.85),
    browArch: dice.between(-0.2, 1),
    mouthWidth: dice.between(0.88, 1.12),
    browWeight: dice.between(0.8, 1.2),
    faceWidth: dice.between(0.94, 1.05) + (figure >= 6 ? 0.05 : 0),
    build: figure === 1 ? 0.94 : figure === 4 ? 1.07 : figure >= 6 ? 1.11 : dice.between(0.97, 1.03),
    glasses: wearsGlasses ? dice.pick(['round', 'square']) : 'none',
    beard:
      sex === 'female' || !dice.chance(0.34)
        ? 'none'
        : dice.chance(country === 'ID' ? 0.5 : 0.25)
          ? 'goatee'
          : 'stubble',
    mole: dice.chance(0.14) ? dice.pick([-58, -44, 46, 60]) : null,
    earrings: sex === 'female' && !veiled && dice.chance(0.55),
    seed: dice.whole(1, 9999),
  };
}
