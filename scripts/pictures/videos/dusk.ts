/**
 * The scene behind the first screen: two people meet on a terrace at dusk. They chat, and a like becomes a
 * match. Everything moves in whole turns within the loop, so that its end meets its beginning. The sky belongs to
 * the slides' white words, the terrace's dark lower part to the buttons; the couple's faces lie between them.
 */
import { cast, person } from '../people.ts';
import { at, box, disc, glow, gradient, heart, sparkle, tone } from '../svg.ts';

/**
 * The scene in match.ts and the recording in main.ts take their size from here as well. Both
 * numbers have to stay even, which H.264 in yuv420p asks for.
 */
export const width = 720;
export const height = 1440;

const turn = Math.PI * 2;
/**
 * `time` runs from 0 to 1 over the loop, and `shift` is a part of a turn, not an angle. `turns`
 * has to be whole, or the picture jumps where the loop starts again.
 */
const wave = (time: number, turns = 1, shift = 0) => Math.sin((time * turns + shift) * turn);
const clamp = (value: number) => Math.min(1, Math.max(0, value));
/**
 * Flat at both ends and held at 0 and 1 outside: 0.25 gives about 0.16, 0.5 gives 0.5.
 */
const ease = (value: number) => {
  const part = clamp(value);
  return part * part * (3 - 2 * part);
};
/** A little beyond its size, and back: how things that are pleased to be there arrive. */
const pop = (value: number) => {
  // `part` runs from -1 to 0, so the result starts at 0, passes 1.05 halfway, peaks near 1.07 and
  // settles at exactly 1.
  const part = clamp(value) - 1;
  return 1 + 2.4 * part ** 3 + 1.4 * part ** 2;
};
/** 0 before, 1 during, 0 after, with soft edges. */
const during = (time: number, from: number, to: number, edge = 0.05) =>
  Math.min(ease((time - from) / edge), ease((to - time) / edge));

/** The same "random" numbers in every frame. */
const random = (seed: number) => {
  // Rounding down brings negative values into the range from 0 to below 1 too: -3.2 becomes 0.8.
  const value = Math.sin(seed * 127.1 + 311.7) * 43758.5453;
  return value - Math.floor(value);
};

const sky = () =>
  gradient(
    ['#2E1654', '#5C2A86', '#A83C86', '#7A2F78', '#2A1440'],
    (paint) => box(0, 0, width, height, 0, paint),
    [0, 0, 0, 1],
  );

/**
 * Draws the far row of towers first and the nearer, darker one over it. Each tower takes its
 * measures from its seed, so only the sway and the windows' light change between frames.
 */
const city = (time: number) =>
  [0, 1]
    .map((layer) => {
      const towers = Array.from({ length: 9 }, (_, index) => {
        const seed = layer * 20 + index;
        const towerWidth = 70 + random(seed) * 60;
        // The rows begin left of the picture and end right of it, so that the sway bares no edge.
        const x = index * 92 - 50 + layer * 30;
        const top = 640 + layer * 70 + random(seed + 0.5) * 150;
        const windows = Array.from({ length: 18 }, (_unused, window) => {
          // About six windows in ten stay dark, and they are the same ones in every frame.
          if (random(seed * 31 + window) < 0.62) return '';
          const glimmer = 0.35 + 0.25 * wave(time, 1 + (window % 2), random(window + seed));
          return box(
            x + 12 + (window % 3) * (towerWidth / 3.4),
            top + 20 + Math.floor(window / 3) * 34,
            9,
            13,
            2,
            tone.lamp,
            `opacity="${(glimmer * (layer ? 0.8 : 0.5)).toFixed(3)}"`,
          );
        }).join('');
        return box(x, top, towerWidth, 900, 8, layer ? '#331A52' : '#4E2468') + windows;
      }).join('');
      // The near row sways by 7 and the far one by 3, which gives the city depth.
      return `<g transform="translate(${(wave(time) * (layer ? 7 : 3)).toFixed(2)} 0)">${towers}</g>`;
    })
    .join('');

/** A garland from one side to the other, swaying a little. */
const garland = (time: number, y: number, sag: number, bulbs: number, shift: number) => {
  const depth = sag + wave(time, 1, shift) * 8;
  // This is the same curve as the path below: its control point hangs twice as deep as the string
  // itself, so at `part` 0.5 both lie at `y + depth`. Change one without the other and the bulbs
  // leave the string.
  const point = (part: number) => [part * (width + 80) - 40, y + depth * 4 * part * (1 - part)] as const;
  const lights = Array.from({ length: bulbs }, (_, index) => {
    const [x, lightY] = point((index + 0.5) / bulbs);
    const shine = 0.62 + 0.22 * wave(time, 1 + (index % 2), index * 0.37);
    return (
      glow(x, lightY + 16, 58, tone.lamp, shine * 0.55) +
      `<ellipse cx="${x.toFixed(1)}" cy="${(lightY + 16).toFixed(1)}" rx="8" ry="10.5" fill="#FFE7B0" opacity="${(shine + 0.1).toFixed(3)}"/>` +
      box(x - 3.5, lightY + 1, 7, 7, 2, '#1C0E30')
    );
  }).join('');
  return `<path d="M-40 ${y} Q${width / 2} ${(y + depth * 2).toFixed(1)} ${width + 40} ${y}" fill="none" stroke="#1C0E30" stroke-width="3.5"/>${lights}`;
};

const bokeh = (time: number) =>
  Array.from({ length: 12 }, (_, index) => {
    // Each disc climbs once per loop from its own start and wraps from 1 to 0. Its opacity is 0 at
    // both ends, which hides the jump back down.
    const rise = (time + random(index)) % 1;
    const x = random(index + 40) * width + wave(time, 1, random(index + 9)) * 22;
    const size = 14 + random(index + 70) * 38;
    const color = [tone.rose, tone.lamp, tone.lilac][index % 3];
    return disc(
      x,
      1250 - rise * 1150,
      size,
      color ?? tone.rose,
      `opacity="${(0.15 * Math.sin(rise * Math.PI)).toFixed(3)}"`,
    );
  }).join('');

/** Likes that rise from between the two. */
const likes = (time: number) =>
  Array.from({ length: 9 }, (_, index) => {
    const rise = (time + index / 9) % 1;
    // The sway widens on the way up, from 24 to 114 to either side.
    const x = 360 + wave(rise, 1, index * 0.29) * (24 + 90 * rise) + (random(index + 5) - 0.5) * 120;
    // The factor 1.15 ends the fade early: a heart is gone at a `rise` of about 0.87, well before
    // it wraps.
    const fade = Math.sin(Math.min(1, rise * 1.15) * Math.PI) * 0.75;
    return `<g opacity="${Math.max(0, fade).toFixed(3)}">${heart(x, 720 - rise * 700, 26 + random(index) * 30, index % 3 ? '#F0689A' : '#B98AF0', wave(rise, 1, index * 0.2) * 16)}</g>`;
  }).join('');

/**
 * Only the outline is mirrored, so `inner` keeps its direction. The origin lies near the tail,
 * from where the balloon grows; the middle of its body is at y -44, where the contents go.
 */
const balloon = (x: number, y: number, mirrored: boolean, paint: string, inner: string, size: number) =>
  size <= 0
    ? ''
    : `<g transform="translate(${x} ${y}) scale(${size.toFixed(3)})"><path transform="scale(${mirrored ? -1 : 1} 1)" d="M-62 -78 H62 A30 30 0 0 1 92 -48 V-40 A30 30 0 0 1 62 -10 H-26 Q-40 8 -62 12 Q-54 0 -56 -10 H-62 A30 30 0 0 1 -92 -40 V-48 A30 30 0 0 1 -62 -78 Z" fill="${paint}"/>${inner}</g>`;

/**
 * `Math.min` drops the downward half of the wave, so that the dots hop up from their line and rest
 * between hops, one after the other.
 */
const typing = (time: number) =>
  [-30, 0, 30]
    .map((x, index) => disc(x, -44 + Math.min(0, wave(time, 9, -index * 0.14)) * 9, 8.5, '#E9DAFF'))
    .join('');

const chat = (time: number) => {
  // Fully there from 0.085 to 0.375 and gone at 0.42. The factor multiplies the size, so the
  // balloon shrinks away rather than fading.
  const hers = during(time, 0.04, 0.42, 0.045);
  const his = during(time, 0.2, 0.46, 0.045);
  return (
    balloon(188, 664, false, '#7A3BD0', typing(time), hers * pop((time - 0.04) / 0.06)) +
    balloon(536, 640, true, '#CF3377', heart(0, -43, 40, '#FFFFFF'), his * pop((time - 0.2) / 0.06))
  );
};

/**
 * Begins at 0.54, after both balloons have gone at 0.46, and ends at 0.92, so the loop's two ends
 * show nothing of it.
 */
const match = (time: number) => {
  const shown = during(time, 0.54, 0.92, 0.05);
  if (shown <= 0) return '';
  // Seven beats in a loop, each swelling the heart by up to 6 percent; the lower half of the wave
  // is cut off as a pause.
  const beat = 1 + 0.06 * Math.max(0, wave(time, 7));
  // Runs from 0 to 1 between 0.56 and 0.72. The ring and the sparks spread and fade by it, and are
  // invisible from then on.
  const ring = clamp((time - 0.56) / 0.16);
  const sparks = Array.from({ length: 8 }, (_, index) => {
    const angle = (index / 8) * turn + 0.3;
    const distance = 60 + ease(ring) * 95;
    return `<g opacity="${(1 - ring).toFixed(3)}">${sparkle(360 + Math.cos(angle) * distance, 676 + Math.sin(angle) * distance, 26, tone.lamp)}</g>`;
  }).join('');
  return (
    `<g opacity="${shown.toFixed(3)}">${glow(360, 676, 190, '#FF7FAF', 0.55)}</g>` +
    disc(
      360,
      676,
      44 + ease(ring) * 96,
      'none',
      `stroke="#FFFFFF" stroke-width="${(7 * (1 - ring)).toFixed(2)}" opacity="${(0.8 * (1 - ring)).toFixed(3)}"`,
    ) +
    sparks +
    gradient(['#FF8DB6', '#E23F83'], (paint) =>
      heart(360, 676, 104 * shown * pop((time - 0.54) / 0.09) * beat, paint),
    )
  );
};

const couple = (time: number) => {
  // Rises from 0.5 to 0.6 and is back at 0 by 0.96, so that the two stand apart again when the
  // loop restarts.
  const near = during(time, 0.5, 0.96, 0.1);
  const breath = wave(time, 2) * 2.5;
  // A blink takes a fiftieth of the loop: four frames at 7 seconds and 30 frames per second.
  const blink = (from: number) => time > from && time < from + 0.02;
  // What follows the spread replaces the cast's own values. She laughs from 0.4 and he from 0.5,
  // so her face changes a moment earlier.
  const her = person({
    ...cast.yui,
    top: '#D9568F',
    lean: 5 + near * 4 + wave(time, 1, 0.1) * 1.5,
    mood: near > 0.4 ? 'laugh' : 'smile',
    blink: blink(0.16) || blink(0.38),
  });
  const him = person({
    ...cast.ken,
    top: '#5A56B4',
    lean: -5 - near * 4 + wave(time, 1, 0.4) * 1.5,
    mood: near > 0.5 ? 'laugh' : 'smile',
    blink: blink(0.1) || blink(0.32),
  });
  // They move towards each other by 16 each and breathe in opposite directions. He is drawn last
  // and so lies over her where they overlap.
  return at(38 + near * 16, 636 + breath, 0.86, her) + at(340 - near * 16, 618 - breath, 0.88, him);
};

/** A glass on the rail, its drink in the evening's last light. */
const glass = (x: number, y: number, drink: string) =>
  `<g transform="translate(${x} ${y})"><path d="M-19 -62 H19 L14 -24 Q10 -10 0 -10 Q-10 -10 -14 -24 Z" fill="#FFFFFF" opacity="0.26"/><path d="M-17 -46 H17 L13.6 -25 Q10 -12 0 -12 Q-10 -12 -13.6 -25 Z" fill="${drink}" opacity="0.9"/><path d="M0 -10 V0 M-12 1 H12" stroke="#E9DAFF" stroke-width="3.4" stroke-linecap="round" opacity="0.7"/></g>`;

/** The terrace's rail, in front of the two; what lies below it is left to the buttons. */
const terrace = (time: number) => {
  // The rail's upper edge, on which the glasses and the candle stand: they are placed from it and
  // move along with it.
  const top = 948;
  // Two whole-numbered waves of different speed keep the light uneven, between 0.55 and 0.95, yet
  // closed over the loop.
  const flicker = 0.75 + 0.12 * wave(time, 5) + 0.08 * wave(time, 9, 0.3);
  return (
    gradient(
      [
        { at: 0, color: '#2B1547' },
        { at: 0.3, color: '#1F1036' },
        { at: 1, color: '#150F1E' },
      ],
      (paint) => box(0, top, width, height - top, 0, paint),
      [0, 0, 0, 1],
    ) +
    box(0, top, width, 13, 0, '#6B3A78') +
    box(0, top, width, 3.5, 0, '#E79AB0', 'opacity="0.7"') +
    glow(360, top - 16, 120, tone.lamp, flicker * 0.7) +
    box(346, top - 24, 28, 25, 6, '#FFF1D0', 'opacity="0.85"') +
    `<path d="M360 ${top - 46} Q371 ${top - 32} 360 ${top - 25} Q349 ${top - 32} 360 ${top - 46} Z" fill="#FFE08A" opacity="${flicker.toFixed(3)}"/>` +
    glass(288, top, '#F58AA8') +
    glass(434, top, '#F7B45E')
  );
};

/**
 * The order is the painting order. The two blended layers change only what is drawn before them,
 * so the terrace, garland, hearts and balloons after them keep their own colours. `time` stays
 * below 1, since 1 would repeat frame 0.
 */
export const dusk = (time: number) =>
  [
    sky(),
    glow(360, 780, 460, '#F0719A', 0.5),
    city(time),
    bokeh(time),
    couple(time),
    // Dusk lies on the people, and the garland's warm light on their faces.
    `<g style="mix-blend-mode:multiply">${gradient(['#FFFFFF', '#DCC8EE'], (paint) => box(0, 560, width, 400, 0, paint), [0, 0, 0, 0.4])}</g>`,
    `<g style="mix-blend-mode:soft-light">${glow(360, 800, 420, '#FFD2A0', 0.9)}</g>`,
    terrace(time),
    garland(time, 30, 44, 7, 0),
    likes(time),
    chat(time),
    match(time),
  ].join('');
