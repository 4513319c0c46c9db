/*
 * Builds a person as SVG markup from a short description of hair, skin, clothes, mood and a few
 * switches. `person` stacks the layers from back to front in a square of 400, takes the two hair
 * shapes and the collar from tables, and asks `face` for the features unless the figure is
 * faceless or seen from behind. The tables share one set of coordinates, with the middle line at
 * 200, so a shape moved in one has to be checked against the others. `cast` holds ready
 * descriptions that callers can spread and change.
 */
import { clip, disc, gradient } from './svg.ts';

/**
 * A name added here needs an entry in `hair`, which is a `Record` over this type and won't compile
 * without it.
 */
type HairStyle =
  'long' | 'bob' | 'wavy' | 'bun' | 'ponytail' | 'short' | 'swept' | 'textured' | 'classic' | 'silver';

export interface Person {
  hair: HairStyle;
  hairColor: string;
  /**
   * `skin`, `top` and `collar` fall back to defaults in `person`, and `mood` to a smile in `face`;
   * `hair` and `hairColor` have none and must be given.
   */
  skin?: string;
  top?: string;
  collar?: 'round' | 'v' | 'shirt' | 'jacket' | 'turtle';
  /** Without a face a figure stands for anybody: the default pictures of members. */
  faceless?: boolean;
  /**
   * `wink` closes the eye at x 226, which is the figure's own left; `blink` goes before it and
   * closes both.
   */
  mood?: 'smile' | 'laugh' | 'calm' | 'wink';
  glasses?: boolean;
  earrings?: string;
  /**
   * Takes the wider shoulders, neck and head in `person`, and leaves out the lashes in `face`.
   */
  broad?: boolean;
  /** How far the head leans to its left, in degrees. */
  lean?: number;
  /** Seen from behind. */
  turned?: boolean;
  /** Closed eyes for a moment, in moving pictures. */
  blink?: boolean;
}

const ink = '#3A2540';

/** Hair behind the head, and hair over it, for a face centred on 200, 170. */
const hair: Record<HairStyle, readonly [back: string, front: string]> = {
  long: [
    'M200 62 C140 62 112 104 114 168 C115 220 108 262 104 308 C102 340 130 352 158 350 L242 350 C270 352 298 340 296 308 C292 262 285 220 286 168 C288 104 260 62 200 62 Z',
    'M222 78 C180 66 138 92 132 150 C130 176 130 196 128 218 C142 200 146 176 152 158 C182 150 208 130 222 102 C230 130 246 148 258 158 C262 178 262 200 272 218 C272 196 272 176 270 152 C266 104 248 84 222 78 Z',
  ],
  bob: [
    'M200 64 C142 64 114 102 116 164 C117 196 112 220 114 244 C118 262 146 262 160 254 L240 254 C254 262 282 262 286 244 C288 220 283 196 284 164 C286 102 258 64 200 64 Z',
    'M200 74 C154 74 130 106 130 152 C130 178 126 206 124 236 C140 236 148 212 150 168 C168 156 190 152 212 152 C230 152 244 156 250 166 C252 212 260 236 276 236 C274 206 270 178 270 152 C270 106 246 74 200 74 Z',
  ],
  wavy: [
    'M200 60 C136 58 106 106 114 164 C118 192 98 206 102 234 C106 256 92 272 100 298 C108 326 140 330 162 318 L238 318 C260 330 292 326 300 298 C308 272 294 256 298 234 C302 206 282 192 286 164 C294 106 264 58 200 60 Z',
    'M186 78 C150 84 130 112 130 154 C130 182 120 196 124 222 C140 214 148 190 148 166 C160 150 174 130 182 108 C200 136 226 152 252 160 C256 190 262 212 276 222 C282 196 270 182 270 154 C268 102 232 70 186 78 Z',
  ],
  bun: [
    'M200 70 C146 70 120 106 122 160 C122 184 128 200 136 210 L264 210 C272 200 278 184 278 160 C280 106 254 70 200 70 Z M200 24 A36 34 0 1 0 201 24 Z',
    'M200 74 C156 74 132 104 130 156 C130 170 132 182 136 192 C142 176 146 164 150 154 C174 146 196 128 206 104 C216 130 234 146 252 154 C256 164 260 178 264 192 C268 182 270 170 270 156 C268 104 244 74 200 74 Z',
  ],
  ponytail: [
    'M200 66 C146 66 118 104 122 162 C122 184 128 200 136 210 L254 210 C262 250 284 300 318 316 C336 262 330 190 296 132 C280 90 250 66 200 66 Z',
    'M200 74 C156 74 132 104 130 156 C130 172 132 184 136 194 C142 178 146 166 148 156 C184 152 226 132 244 110 C248 130 252 142 254 156 C258 168 260 180 264 194 C268 184 270 172 270 156 C268 104 244 74 200 74 Z',
  ],
  short: [
    'M200 66 C146 66 124 104 126 156 C127 174 130 190 136 202 L264 202 C270 190 273 174 274 156 C276 104 254 66 200 66 Z',
    'M196 66 C152 66 126 98 130 160 C132 172 134 178 138 184 C142 164 146 152 152 142 C178 146 214 142 236 122 C242 134 250 146 256 152 C260 166 260 176 262 184 C268 176 270 166 270 156 C276 96 244 62 196 66 Z',
  ],
  swept: [
    'M200 68 C148 68 126 104 128 156 C129 174 131 188 136 198 L264 198 C269 188 271 174 272 156 C274 104 252 68 200 68 Z',
    'M156 80 C138 90 126 118 130 160 C132 170 134 178 138 182 C142 162 146 148 154 136 C168 122 196 118 220 120 C240 122 250 134 254 150 C258 164 260 174 262 182 C268 172 270 164 270 152 C272 120 262 96 244 84 C228 58 178 52 156 80 Z',
  ],
  textured: [
    'M200 66 C146 66 124 104 126 156 C127 174 130 190 136 200 L264 200 C270 190 273 174 274 156 C276 104 254 66 200 66 Z',
    'M134 118 C122 96 146 70 166 74 C178 54 212 52 226 66 C248 60 272 82 266 104 C276 122 274 150 262 182 C260 166 258 156 252 146 C244 148 236 144 232 136 C222 146 206 146 198 138 C188 148 172 148 164 142 C156 148 150 152 146 160 C142 168 140 176 138 182 C130 166 126 140 134 118 Z',
  ],
  classic: [
    'M200 70 C150 70 128 106 130 156 C131 172 133 186 137 194 L263 194 C267 186 269 172 270 156 C272 106 250 70 200 70 Z',
    'M200 70 C158 70 130 96 130 150 C131 164 134 174 138 180 C141 162 144 150 150 140 C152 130 158 124 168 120 C190 126 230 124 248 112 C250 126 254 140 256 150 C259 162 260 172 262 180 C267 172 269 162 270 150 C270 96 242 70 200 70 Z',
  ],
  silver: [
    'M200 74 C152 74 130 108 130 154 C131 172 133 184 137 192 L263 192 C267 184 269 172 270 154 C270 108 248 74 200 74 Z',
    'M206 72 C160 68 130 100 130 148 C131 164 134 174 138 180 C140 164 142 152 146 144 C150 122 164 110 184 108 C212 106 236 108 250 122 C254 132 256 142 257 150 C259 162 260 172 262 180 C267 172 269 162 270 150 C270 104 246 76 206 72 Z',
  ],
};

/**
 * Each entry is painted over the shoulders and before the neck, so a patch of skin here joins the
 * neck above it and gives the opening its shape. Only `turtle` uses `top`; the others let the
 * colour of the shoulders show around them.
 */
const collars: Record<NonNullable<Person['collar']>, (skin: string, top: string) => string> = {
  round: (skin) => `<path d="M166 287 C172 320 228 320 234 287 L228 276 H172 Z" fill="${skin}"/>`,
  v: (skin) => `<path d="M168 286 L200 346 L232 286 L228 276 H172 Z" fill="${skin}"/>`,
  // This one is cloth right up under the chin, so `person` leaves out the neck that would
  // otherwise be painted over it.
  turtle: (_skin, top) =>
    `<path d="M164 262 C176 272 224 272 236 262 L242 304 C226 316 174 316 158 304 Z" fill="${top}"/><path d="M158 304 C174 316 226 316 242 304" stroke="#00000022" stroke-width="3" fill="none"/>`,
  shirt: (skin) =>
    `<path d="M166 286 L200 330 L234 286 L232 276 H168 Z" fill="${skin}"/><path d="M166 278 L148 300 L178 334 L200 326 Z M234 278 L252 300 L222 334 L200 326 Z" fill="#FFFFFF"/><path d="M200 330 V400" stroke="#00000018" stroke-width="3"/>`,
  // White shirt, skin, collar wings and lapels go on in this order. The lapels are black at 15
  // percent (hex 26 is 38 of 255), so they darken whatever `top` is and need no colour of their
  // own.
  jacket: (skin) =>
    `<path d="M160 290 L200 400 L240 290 Z" fill="#FFFFFF"/><path d="M168 284 L200 326 L232 284 L232 276 H168 Z" fill="${skin}"/><path d="M168 278 L152 298 L180 332 L200 324 Z M232 278 L248 298 L220 332 L200 324 Z" fill="#FFFFFF" stroke="#0000001A" stroke-width="2"/><path d="M156 292 L134 326 L188 400 H200 Z M244 292 L266 326 L212 400 H200 Z" fill="#00000026"/>`,
};

const moods = {
  smile: `<path d="M183 214 Q200 230 217 214" stroke="${ink}" stroke-width="4.5" stroke-linecap="round" fill="none"/>`,
  calm: `<path d="M187 217 Q200 225 213 217" stroke="${ink}" stroke-width="4.5" stroke-linecap="round" fill="none"/>`,
  laugh: `<path d="M180 210 Q200 214 220 210 Q216 236 200 236 Q184 236 180 210 Z" fill="#8E2F4D"/><path d="M185 212 Q200 215 215 212 L213 218 Q200 221 187 218 Z" fill="#FFFFFF"/>`,
  wink: `<path d="M183 214 Q200 230 217 214" stroke="${ink}" stroke-width="4.5" stroke-linecap="round" fill="none"/>`,
};

/**
 * `side` mirrors the stroke so that it sweeps outwards: -1 at x 174 runs from 182 to 162, and 1 at
 * x 226 runs from 218 to 238.
 */
const lashes = (x: number, side: number) =>
  `<path d="M${x - side * 8} 172 Q${x} 162 ${x + side * 9} 171 L${x + side * 12} 169" stroke="${ink}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
const openEye = (x: number) =>
  `<ellipse cx="${x}" cy="175" rx="5.6" ry="7" fill="${ink}"/>${disc(x + 2, 172.4, 1.8, '#FFFFFF')}`;
const closedEye = (x: number) =>
  `<path d="M${x - 10} 177 Q${x} 167 ${x + 10} 177" stroke="${ink}" stroke-width="4.5" stroke-linecap="round" fill="none"/>`;

const face = ({ mood = 'smile', glasses, hairColor, broad, blink }: Person) => {
  // Lashes belong to open eyes: there are none while both are closed, and with a wink only those
  // at 174. Broad figures have none in any mood.
  const lids =
    broad || blink || mood === 'laugh' ? '' : lashes(174, -1) + (mood === 'wink' ? '' : lashes(226, 1));
  const eyes =
    blink || mood === 'laugh'
      ? closedEye(174) + closedEye(226)
      : openEye(174) + (mood === 'wink' ? closedEye(226) : openEye(226));
  const brows = `<path d="M162 154 Q173 147 185 152 M215 152 Q227 147 238 154" stroke="${hairColor}" stroke-width="4" stroke-linecap="round" fill="none" opacity="0.75"/>`;
  const cheeks = `<g fill="#F0648C" opacity="0.22"><ellipse cx="160" cy="200" rx="13" ry="8.5"/><ellipse cx="240" cy="200" rx="13" ry="8.5"/></g>`;
  const nose = `<path d="M201 184 Q206 195 199 197" stroke="#00000030" stroke-width="3.4" stroke-linecap="round" fill="none"/>`;
  const frames = glasses
    ? `<g fill="#FFFFFF33" stroke="${ink}" stroke-width="3.6"><rect x="152" y="160" width="42" height="32" rx="14"/><rect x="206" y="160" width="42" height="32" rx="14"/><path d="M194 172 Q200 168 206 172" fill="none"/></g>`
    : '';
  // Later parts cover earlier ones: the glasses come last so that their frames and faintly white
  // lenses lie over the eyes and lashes.
  return cheeks + eyes + lids + brows + nose + moods[mood] + frames;
};

/**
 * A white sheen that fades out at 60 percent. It is painted through a second copy of the hair
 * shape, so it follows the outline and needs no colour matched to the hair.
 */
const shine = [
  { at: 0, color: '#FFFFFF', opacity: 0.2 },
  { at: 0.6, color: '#FFFFFF', opacity: 0 },
];

/** Head and shoulders in a square of 400, the shoulders leaving it at the bottom. */
export const person = (look: Person) => {
  const { skin = '#FFD9C2', top = '#8E55DC', collar = 'round', broad, faceless, earrings, hairColor } = look;
  const [back, front] = hair[look.hair];
  // The shoulders run from x 38 to 362 for broad figures and from 66 to 334 for the others. Both
  // end on the lower edge at 400, so that no gap opens under them.
  const shoulders = broad
    ? 'M38 400 C40 338 74 314 128 300 C150 294 164 288 170 276 H230 C236 288 250 294 272 300 C326 314 360 338 362 400 Z'
    : 'M66 400 C66 344 92 318 138 304 C156 298 168 290 172 276 H228 C232 290 244 298 262 304 C308 318 334 344 334 400 Z';
  const headShape = broad
    ? 'M136 158 C136 112 162 86 200 86 C238 86 264 112 264 158 C264 196 256 222 236 240 C224 251 212 256 200 256 C188 256 176 251 164 240 C144 222 136 196 136 158 Z'
    : 'M138 158 C138 112 164 88 200 88 C236 88 262 112 262 158 C262 200 250 224 230 242 C218 252 208 256 200 256 C192 256 182 252 170 242 C150 224 138 200 138 158 Z';
  // Half the width of the neck: 26 gives one from x 174 to 226, and 32 one from 168 to 232.
  const width = broad ? 32 : 26;
  const neck = `M${200 - width} 216 V286 C${200 - width} 312 ${200 + width} 312 ${200 + width} 286 V216 Z`;
  // The ellipse of the shadow is 112 wide, far more than the neck, so it is clipped to the neck's
  // outline; otherwise it would spill out on both sides.
  const chinShadow = clip(
    `<path d="${neck}"/>`,
    `<ellipse cx="200" cy="246" rx="56" ry="38" fill="#B0506A" opacity="0.24"/>`,
  );
  // SVG applies the rightmost transform first: the head turns about 200, 262, just under the chin,
  // and then moves down by 16. The hair behind passes through here too, otherwise a leaning head
  // would slide out of it.
  const head = (inner: string) =>
    `<g transform="translate(0 16) rotate(${look.lean ?? 0} 200 262)">${inner}</g>`;
  // The order is the depth. The back hair comes first, darkened by a tint, so that shoulders and
  // neck cover it; seen from behind, the same shape is painted once more at the end, where it
  // falls over the shoulders. In front view the ears come before the head, which covers their
  // inner parts, and the front hair goes over the face.
  return [
    head(`<path d="${back}" fill="${hairColor}"/><path d="${back}" fill="#1A0A2A" opacity="0.16"/>`),
    `<path d="${shoulders}" fill="${top}"/>`,
    collars[collar](skin, top),
    collar === 'turtle' ? '' : `<path d="${neck}" fill="${skin}"/>${chinShadow}`,
    look.turned
      ? head(
          `<path d="${back}" fill="${hairColor}"/>` +
            gradient(shine, (paint) => `<path d="${back}" fill="${paint}"/>`),
        )
      : head(
          [
            disc(137, 180, 11, skin) + disc(263, 180, 11, skin),
            earrings ? disc(136, 196, 5, earrings) + disc(264, 196, 5, earrings) : '',
            `<path d="${headShape}" fill="${skin}"/>`,
            faceless ? '' : face(look),
            gradient(
              shine,
              (paint) => `<path d="${front}" fill="${hairColor}"/><path d="${front}" fill="${paint}"/>`,
            ),
          ].join(''),
        ),
  ].join('');
};

/**
 * Also used outside `cast`: `photos.ts` gives `chestnut` to a figure whose added ears repeat the
 * same hex value.
 */
export const hairColors = {
  black: '#33223D',
  brown: '#6B4034',
  chestnut: '#8A5140',
  honey: '#B77B4E',
  grey: '#A9A3B3',
};
const skins = { light: '#FFE0CD', warm: '#FBD0B2', tan: '#E9B08A', brown: '#C98A63' };

/** The recurring people of the illustrations, so that one meets the same faces again. */
export const cast = {
  yui: { hair: 'long', hairColor: hairColors.brown, skin: skins.light, top: '#F29ABD', collar: 'v' },
  mei: {
    hair: 'bob',
    hairColor: hairColors.black,
    skin: skins.light,
    top: '#FFF1E3',
    collar: 'turtle',
    mood: 'calm',
  },
  ayu: {
    hair: 'wavy',
    hairColor: hairColors.black,
    skin: skins.tan,
    top: '#8E55DC',
    collar: 'round',
    mood: 'laugh',
  },
  rin: {
    hair: 'ponytail',
    hairColor: hairColors.honey,
    skin: skins.warm,
    top: '#6FB59A',
    collar: 'round',
    mood: 'smile',
  },
  sari: {
    hair: 'bun',
    hairColor: hairColors.brown,
    skin: skins.tan,
    top: '#FFB48A',
    collar: 'v',
    earrings: '#FFFFFF',
  },
  ken: {
    hair: 'textured',
    hairColor: hairColors.black,
    skin: skins.warm,
    top: '#3F6FC4',
    collar: 'round',
    broad: true,
  },
  sho: {
    hair: 'swept',
    hairColor: hairColors.brown,
    skin: skins.light,
    top: '#4B3A7A',
    collar: 'jacket',
    broad: true,
    mood: 'smile',
  },
  adi: {
    hair: 'short',
    hairColor: hairColors.black,
    skin: skins.tan,
    top: '#EDE3FB',
    collar: 'shirt',
    broad: true,
    mood: 'laugh',
  },
  jun: {
    hair: 'classic',
    hairColor: hairColors.black,
    skin: skins.warm,
    top: '#5B8C7B',
    collar: 'shirt',
    broad: true,
    glasses: true,
    mood: 'calm',
  },
  taro: {
    hair: 'silver',
    hairColor: hairColors.grey,
    skin: skins.warm,
    top: '#5A5267',
    collar: 'jacket',
    broad: true,
    mood: 'smile',
  },
} as const satisfies Record<string, Person>;
