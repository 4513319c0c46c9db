/*
 * Draws the panels of the safety center as SVG and turns them into JPEG. renderSafetyPanel picks a
 * scene by sex and place, renders the first picture of each given member as a data address, and
 * lets the scene arrange them with prints, discs, icons and sheets. The helpers return SVG
 * strings; the filters they name, soft and veiled, are defined in the frame that renderSafetyPanel
 * puts around the scene, so their output belongs inside it. Panels are kept per sex and place.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import type { Member } from '../members/types.ts';
import { renderPicture } from './index.ts';

const width = 430;
const height = 400;
const purple = '#7A3BD0';
const pink = '#CF3377';
const line = '#E1DCE9';

/** A member's photo, as an address within the drawing. */
type Face = string;
type Scene = (me: Face, they: readonly Face[]) => string;

const icon = (name: string, x: number, y: number, size: number, color: string, stroke = 2) => {
  const file = new URL(`../../node_modules/lucide-static/icons/${name}.svg`, import.meta.url);
  // Strips the outer svg tag with all before it, and the closing tag, so that only the shapes go
  // into the group. The s flag lets the match span line breaks.
  const strokes = readFileSync(fileURLToPath(file), 'utf8').replace(/^.*?<svg.*?>|<\/svg>/gs, '');
  // The division by 24 scales the icon's grid to size, and strokes grow with it: size 33 with
  // stroke 2.2 gives lines about 3 wide.
  return `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" fill="none" stroke="${color}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${strokes}</g>`;
};

/** A mark on a disc, with a white rim that sets it off from what it lies on. */
const badge = (name: string, x: number, y: number, radius = 30, color = purple) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" stroke="#FFFFFF" stroke-width="${radius / 7}"/>${icon(name, x, y, radius * 1.1, '#FFFFFF', 2.2)}`;

const sheet = (x: number, y: number, w: number, h: number, radius = 18, fill = '#FFFFFF') =>
  `<rect x="${x}" y="${y + 6}" width="${w}" height="${h}" rx="${radius}" fill="#3B1F66" opacity="0.2" filter="url(#soft)"/><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${radius}" fill="${fill}"/>`;

interface Print {
  width?: number;
  turn?: number;
  /** Nobody is to recognise who it is. */
  hidden?: boolean;
}

/**
 * Counts on through the life of the process and isn't reset, so two clips in one drawing can't
 * share an id, even when panels are drawn at the same time.
 */
let clips = 0;
const cut = (shape: string, inner: string) => {
  const id = `cut${(clips += 1)}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${inner}</g>`;
};
/**
 * Fills the box and cuts off what is too much; xMidYMin keeps the top of the photo, so that a low
 * box loses the bottom and not the head.
 */
const picture = (face: Face, x: number, y: number, w: number, h: number) =>
  `<image href="${face}" x="${x}" y="${y}" width="${w}" height="${h}" preserveAspectRatio="xMidYMin slice"/>`;

/** A photo on white paper, by the point in its middle. */
function print(face: Face, x: number, y: number, { width: w = 150, turn = 0, hidden = false }: Print = {}) {
  const [h, rim] = [w * 1.25, 6];
  // Centred on 0,0, so that the print turns about its own middle. A hidden photo is clipped with
  // this shape again after the blur, which would otherwise run out over the paper rim.
  const inside = `<rect x="${-w / 2}" y="${-h / 2}" width="${w}" height="${h}" rx="14"/>`;
  const photo = cut(inside, picture(face, -w / 2, -h / 2, w, h));
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${sheet(-w / 2 - rim, -h / 2 - rim, w + 2 * rim, h + 2 * rim, 19)}${
    hidden
      ? cut(inside, `<g filter="url(#veiled)">${photo}</g>`) +
        inside.replace('/>', ' fill="#F4EEFB" opacity="0.45"/>')
      : photo
  }</g>`;
}

const round = (face: Face, x: number, y: number, radius: number, hidden = false) => {
  const disc = `<circle cx="${x}" cy="${y}" r="${radius}"/>`;
  // The box is larger than the disc, so the head fills more of it: for radius 76 it is 190 by
  // 235.6 and starts 83.6 above the centre.
  const photo = picture(face, x - radius * 1.25, y - radius * 1.1, radius * 2.5, radius * 3.1);
  return cut(disc, hidden ? `<g filter="url(#veiled)">${photo}</g>` : photo);
};

const bar = (x: number, y: number, w: number) =>
  `<rect x="${x}" y="${y}" width="${w}" height="9" rx="4.5" fill="${line}"/>`;
/**
 * The replace reaches only the first fill, the one on the icon's group, which the star's shape
 * inherits.
 */
const stars = (x: number, y: number, count: number) =>
  Array.from({ length: 5 }, (_, place) =>
    icon('star', x + place * 20, y, 18, place < count ? '#D3A846' : line, 2.6).replace(
      'fill="none"',
      `fill="${place < count ? '#E5C777' : 'none'}"`,
    ),
  ).join('');

/**
 * Each step is fainter than the last: three steps have opacity 1, 0.67 and 0.33, so the trail
 * fades away from its start.
 */
const steps = (from: readonly [number, number], count: number, by: readonly [number, number]) =>
  Array.from(
    { length: count },
    (_, place) =>
      `<g opacity="${1 - place / count}">${icon('footprints', from[0] + place * by[0], from[1] + place * by[1], 42, purple)}</g>`,
  ).join('');

const visibility: Scene = (me, [first = '', second = '']) =>
  print(first, 92, 190, { width: 112, turn: -7, hidden: true }) +
  print(second, 338, 190, { width: 112, turn: 7 }) +
  print(me, 215, 196) +
  badge('eye-off', 92, 292, 27, '#6F677C') +
  badge('eye', 338, 292, 27);
const privateMode: Scene = (me, [first = '', second = '', third = '']) =>
  round(first, 70, 96, 38, true) +
  round(third, 362, 300, 38, true) +
  print(me, 160, 204, { turn: -5 }) +
  print(second, 306, 180, { width: 112, turn: 6 }) +
  badge('heart', 238, 262, 34, pink);
const certified: Scene = (me, [first = '']) =>
  print(me, 128, 196, { turn: -5 }) +
  print(first, 302, 196, { turn: 5 }) +
  badge('badge-check', 184, 298, 28) +
  badge('badge-check', 358, 298, 28);
const voices: Scene = (_, [first = '', second = '', third = '']) =>
  print(first, 124, 200, { turn: -5 }) +
  [second, third]
    .map((face, place) => {
      const y = 96 + place * 118;
      return `${sheet(206, y, 196, 92)}${round(face, 238, y + 46, 22, true)}${stars(280, y + 32, 5 - place)}${bar(271, y + 56, 112 - place * 26)}`;
    })
    .join('');
/**
 * The lens shows the photo anew with the face inside the ring; it doesn't enlarge what lies under
 * it. Its photo is 190 wide, just like the print.
 */
const research: Scene = (_, [first = '']) =>
  print(first, 196, 200, { width: 190 }) +
  `<path d="M318 300 L366 348" stroke="#3E364A" stroke-width="20" stroke-linecap="round"/>${round(first, 262, 238, 76)}<circle cx="262" cy="238" r="76" fill="none" stroke="#FFFFFF" stroke-width="13"/><circle cx="262" cy="238" r="82" fill="none" stroke="${purple}" stroke-width="5"/>`;
const checked: Scene = (_, [first = '']) =>
  print(first, 130, 200, { turn: -5 }) +
  sheet(222, 104, 178, 176) +
  [0, 1, 2]
    .map(
      (row) =>
        icon('circle-check', 250, 142 + row * 50, 28, '#2DB47A', 2.4) +
        bar(276, 138 + row * 50, 100 - row * 16),
    )
    .join('') +
  badge('shield-check', 222, 296, 34);
/**
 * The sheet has room for three rows, 80 apart, so further members are left out.
 */
const contacts: Scene = (me, they) =>
  print(me, 118, 196, { turn: -5 }) +
  sheet(206, 76, 196, 248) +
  they
    .slice(0, 3)
    .map(
      (face, row) =>
        round(face, 242, 118 + row * 80, 25, true) +
        bar(280, 106 + row * 80, 96) +
        bar(280, 124 + row * 80, 62),
    )
    .join('') +
  badge('phone-off', 206, 318, 32, pink);
const locked: Scene = (me) =>
  sheet(128, 34, 174, 332, 28, '#241C30') +
  cut(
    '<rect x="137" y="43" width="156" height="314" rx="20"/>',
    `<g filter="url(#veiled)">${picture(me, 110, 20, 210, 360)}</g>`,
  ) +
  Array.from(
    { length: 4 },
    (_, dot) => `<circle cx="${182 + dot * 22}" cy="164" r="6" fill="#FFFFFF"/>`,
  ).join('') +
  Array.from(
    { length: 9 },
    (_, key) =>
      `<circle cx="${171 + (key % 3) * 44}" cy="${212 + Math.floor(key / 3) * 46}" r="17" fill="#FFFFFF" opacity="0.9"/>`,
  ).join('') +
  badge('lock-keyhole', 215, 104, 30);
const footprints: Scene = (me, [first = '']) =>
  print(first, 304, 150, { width: 138, turn: 5 }) +
  print(me, 110, 250, { width: 112, turn: -6 }) +
  steps([206, 268], 3, [54, 22]);

/**
 * The place is an index into these lists, so their order matters, and it differs by sex: 3 is
 * voices for male but checked for female.
 */
const scenes: Record<Member['sex'], readonly Scene[]> = {
  male: [visibility, privateMode, certified, voices, research, checked, contacts, locked, footprints],
  female: [visibility, privateMode, certified, checked, contacts, locked, footprints],
};

/**
 * Holds promises, not buffers, so requests that come while a panel is being drawn wait for the
 * same drawing.
 */
const drawn = new Map<string, Promise<Buffer>>();

/** What a panel of the safety center shows to members of this sex: people, and what keeps them safe. */
export function renderSafetyPanel(
  sex: Member['sex'],
  place: number,
  [me, ...they]: readonly Member[],
): Promise<Buffer> | undefined {
  // A place outside the list or an empty list of members gives undefined, before anything is drawn
  // or kept.
  const scene = scenes[sex][place];
  if (!scene || !me) return undefined;
  const draw = async () => {
    const faces = await Promise.all(
      [me, ...they].map(
        async (member) =>
          `data:image/jpeg;base64,${(await renderPicture(member, 0, 400)).body.toString('base64')}`,
      ),
    );
    const [own = '', ...others] = faces;
    // The JPEG gets two pixels per unit, 860 by 800. Scenes are enlarged by 1.12 about the middle,
    // so only x from about 23 to 407 and y from about 21 to 379 stays in view.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * width}" height="${2 * height}" viewBox="0 0 ${width} ${height}">
      <defs>
        <linearGradient id="ground" x2="1" y2="1"><stop stop-color="#EDE3FB"/><stop offset="1" stop-color="#FCDFEA"/></linearGradient>
        <filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="8"/></filter>
        <filter id="veiled"><feGaussianBlur stdDeviation="9"/></filter>
      </defs>
      <rect width="${width}" height="${height}" fill="url(#ground)"/>
      <circle cx="330" cy="70" r="150" fill="#FFFFFF" opacity="0.35"/><circle cx="70" cy="360" r="120" fill="#FFFFFF" opacity="0.3"/>
      <g transform="translate(215 200) scale(1.12) translate(-215 -200)">${scene(own, others)}</g>
    </svg>`;
    return sharp(Buffer.from(svg), { unlimited: true }).jpeg({ quality: 86 }).toBuffer();
  };
  // The members aren't part of the key: the people of the first call stay in the panel for later
  // calls.
  const key = `${sex} ${place}`;
  const known = drawn.get(key) ?? draw();
  drawn.set(key, known);
  return known;
}
