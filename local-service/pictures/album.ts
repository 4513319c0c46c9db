/*
 * Decides what each picture of a member shows, without drawing the person. `pictureOf` seeds a
 * `Dice` from the member's id and the picture's index, then either settles for a still or combines
 * look, place, pose and outfit into a backdrop and a shot, which `compose` turns into layers. One
 * `Dice` is handed through nearly all the choices, so adding, removing or moving a roll changes
 * whatever is chosen after it. `renderPicture` caches by selected member fields; a choice that
 * depends on another field needs it in that key too.
 */
import { Dice } from '../members/dice.ts';
import { interestKeys } from '../members/types.ts';
import type { InterestKey, Member } from '../members/types.ts';
import { distance } from './color.ts';
import type { Shot } from './compose.ts';
import { lookOf } from './look.ts';
import type { Expression, Garment, Look, Outfit, Pose } from './person/types.ts';
import { placesFor, placesOf } from './scenes/index.ts';
import type { Backdrop, Scene } from './scenes/types.ts';
import { stills } from './stills.ts';

/**
 * Used where a scene doesn't say what is worn. A garment listed twice has two places in the draw.
 */
const everyday: Record<Member['sex'], readonly Garment[]> = {
  female: ['knit', 'shirt', 'tee', 'jacket', 'turtleneck', 'knit', 'dress', 'hoodie'],
  male: ['tee', 'shirt', 'knit', 'jacket', 'hoodie', 'shirt', 'turtleneck'],
};

/**
 * Weights, not percentages: they are also used without the last entry. `closed` has to stay last,
 * because `pictureOf` cuts it off for the first picture.
 */
const expressions: readonly (readonly [Expression, number])[] = [
  ['smile', 40],
  ['grin', 26],
  ['calm', 14],
  ['laugh', 13],
  ['closed', 7],
];

function chooseGarment(dice: Dice, member: Member, look: Look, scene: Scene): Garment {
  const fits = (garment: Garment) => {
    if (garment === 'dress') return member.sex === 'female' && look.hairStyle !== 'hijab';
    if (garment === 'batik') return member.country === 'ID';
    if (garment === 'yukata') return member.country === 'JP';
    return !(scene.season === 'warm' && ['coat', 'turtleneck'].includes(garment));
  };
  // The scene's own list may hold nothing that fits, such as just a yukata for a member outside
  // Japan; then a shirt is worn. The everyday lists can't run empty, as tee and shirt pass every
  // test.
  const open = (scene.wear ?? everyday[member.sex]).filter(fits);
  return open.length > 0 ? dice.pick(open) : 'shirt';
}

function chooseOutfit(dice: Dice, member: Member, look: Look, scene: Scene): Outfit {
  const garment = chooseGarment(dice, member, look, scene);
  // Clothes in the colour of the skin look like none.
  const open = scene.colors.filter((option) => distance(option, look.skin) > 62);
  const color = dice.pick(open.length > 0 ? open : ['#3a4256']);
  // Accent and scarf are drawn from what is left, so that they stand out from the garment.
  const others = scene.colors.filter((other) => other !== color);
  const veiled = look.hairStyle === 'hijab';
  // The roll comes last, so it is made just for a warm garment in a cold scene. A hijab gets its
  // colour through `scarf` in any season.
  const wrapped = scene.season === 'cold' && ['coat', 'jacket', 'knit'].includes(garment) && dice.chance(0.4);
  return {
    garment,
    color,
    accent:
      garment === 'yukata' || garment === 'batik'
        ? dice.pick(others)
        : dice.pick(['#eef0f2', '#2e3340', '#93a3ae']),
    scarf: veiled || wrapped ? dice.pick(others) : null,
  };
}

function chooseHands(dice: Dice, member: Member, scene: Scene): Pose['hands'] {
  // Where the scene offers a gesture, 45% of the rolls still go on to the weights below. There,
  // peace has 14 of 100 under the age of 32, and 3 of 89 from then on.
  if (scene.hands && dice.chance(0.55)) return scene.hands;
  return dice.weighted([
    ['down', 86],
    ['peace', member.age < 32 ? 14 : 3],
  ]);
}

/** The places of a member's pictures: the first one varies along a list of members, the others follow her interests. */
function placeOf(member: Member, index: number): Scene {
  const all = placesOf[member.country];
  const first = all[(member.id * 7) % all.length];
  if (!first) throw new Error(`no places in ${member.country}`);
  // Seeded without the index, so each picture of a member sees the same list of places and the
  // index just walks along it.
  const dice = new Dice(member.id * 131);
  const wished = (member.interests ?? dice.some(interestKeys, 3)).map((key) =>
    dice.pick(placesFor(member.country, key)),
  );
  // The set drops repeats but keeps the order, so `first` stays at index 0 and no place returns
  // before the list is used up.
  const places = [...new Set([first, ...wished, ...dice.some(all, all.length)])];
  return places[index % places.length] ?? first;
}

const stillsByInterest: Partial<Record<InterestKey, readonly (keyof typeof stills)[]>> = {
  cafe: ['latte'],
  sweets: ['cake'],
  cats: ['cat'],
  dogs: ['dog'],
  plants: ['flowers'],
  photo: ['flowers'],
  books: ['latte'],
  cooking: ['ramen', 'friedRice'],
  drinks: ['ramen', 'friedRice'],
  travel: ['ramen', 'friedRice'],
};

/** Taken with the in-app camera, which is there to prove who the member is. */
function isRaw(member: Member, index: number): boolean {
  return member.pictures.some((picture) => picture.index === index && picture.role === 'raw');
}

/** One of the later pictures may show what the member likes instead of herself. */
function stillOf(dice: Dice, member: Member, index: number): Backdrop | null {
  // Even ids may have a still at index 2, odd ones at index 3; the first two pictures never become
  // one.
  if (isRaw(member, index) || index !== 2 + (member.id % 2)) return null;
  const wished = (member.interests ?? []).flatMap((key) => stillsByInterest[key] ?? []);
  // Of the two dishes, members in Japan keep ramen and all others fried rice.
  const fits = wished.filter((name) => name !== (member.country === 'JP' ? 'friedRice' : 'ramen'));
  return fits.length > 0 && dice.chance(0.6) ? stills[dice.pick(fits)](dice) : null;
}

/**
 * Without a shot, `compose` draws the backdrop's own sharp part where the person would be.
 */
export interface Picture {
  backdrop: Backdrop;
  shot: Shot | null;
}

/** What picture `index` of the member shows. */
export function pictureOf(member: Member, index: number): Picture {
  // The factors keep seeds apart: id 3 with index 2 gives 3027 + 194 + 5 = 3226. Two members could
  // share one only at indexes at least 1009 apart.
  const dice = new Dice(member.id * 1009 + index * 97 + 5);
  const still = stillOf(dice, member, index);
  if (still) return { backdrop: still, shot: null };
  const look = lookOf(member);
  const scene = placeOf(member, index);
  // A view from behind can fall on index 1, 2 or 3, never on the first picture or a raw one, which
  // have to show the face.
  const back =
    !isRaw(member, index) && index === 1 + (member.id % 3) && scene.view === true && dice.chance(0.7);
  const pose: Pose = {
    turn: dice.between(-0.85, 0.85),
    tilt: dice.between(-8, 8),
    gaze: dice.chance(0.75) ? 0 : dice.between(-0.9, 0.9),
    expression: dice.weighted(expressions.slice(0, index === 0 ? 4 : 5)),
    hands: chooseHands(dice, member, scene),
    back,
  };
  // With a range of 1 to 2, the first picture gets 1.35 to 2.
  const [from, to] = scene.scale;
  // First pictures show the face well; later ones may step back.
  const scale = index === 0 ? dice.between(from + (to - from) * 0.35, to) : dice.between(from, to);
  // A larger figure sits lower and strays less sideways: scale 1 allows 100 to either side of 480,
  // scale 2 just 50.
  return {
    backdrop: scene.draw(dice),
    shot: {
      look,
      pose,
      outfit: chooseOutfit(dice, member, look, scene),
      x: 480 + dice.between(-1, 1) * (150 - scale * 50),
      y: 250 + scale * 135 + dice.between(-20, 30),
      scale,
    },
  };
}
