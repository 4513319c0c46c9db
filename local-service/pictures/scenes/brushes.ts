/*
 * Builds SVG markup as strings, from single shapes up to whole background layers, which callers
 * join with plain concatenation. What is joined later lies over what came before, so the order of
 * joining sets the depth. The larger painters build on rect, circle and glow, and those that
 * scatter things take their chance values from the dice passed in. Gradients stand beside the
 * shape that uses them and are found by id, so each gradient within one picture needs an id of its
 * own.
 */
import type { Dice } from '../../members/dice.ts';
import { round } from '../person/shapes.ts';

export const width = 960;
export const height = 1200;
/**
 * Layers reach this far past each edge, so a full band runs from -60 to 1020. Scenes write those
 * numbers out themselves, so changing this value does not move their own rectangles.
 */
const bleed = 60;

export function rect(x: number, y: number, w: number, h: number, fill: string, more = ''): string {
  return `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" fill="${fill}" ${more}/>`;
}

export function circle(x: number, y: number, r: number, fill: string, opacity = 1): string {
  return `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${fill}" fill-opacity="${round(opacity * 10) / 10}"/>`;
}

/** Fills the whole picture, or a band of it, from top to bottom. */
export function sky(id: string, stops: readonly string[], from = -bleed, to = height + bleed): string {
  // Needs at least two stops, since a single one would divide 0 by 0. Three stops fall at 0%, 50%
  // and 100% of the band being filled, not of the whole picture.
  const marks = stops
    .map(
      (color, index) =>
        `<stop offset="${round((index / (stops.length - 1)) * 100)}%" stop-color="${color}"/>`,
    )
    .join('');
  return (
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${marks}</linearGradient>` +
    rect(-bleed, from, width + 2 * bleed, to - from, `url(#${id})`)
  );
}

/** A light that fades away from its middle. */
export function glow(id: string, x: number, y: number, r: number, color: string, opacity = 0.8): string {
  // Half the opacity is left at 35% of the radius: 0.8 becomes 0.4 there and 0 at the rim, so no
  // hard edge shows.
  return (
    `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${opacity}"/><stop offset=".35" stop-color="${color}" stop-opacity="${round(opacity * 5) / 10}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="url(#${id})"/>`
  );
}

/**
 * Each pair is the low end, then the high end, as both are spread straight into the dice.
 */
export interface Area {
  x: readonly [number, number];
  y: readonly [number, number];
}

/** Discs of light out of focus. */
export function bokeh(
  dice: Dice,
  count: number,
  colors: readonly string[],
  area: Area,
  size: readonly [number, number],
): string {
  return Array.from({ length: count }, () => {
    const [x, y, r, color] = [
      dice.between(...area.x),
      dice.between(...area.y),
      dice.between(...size),
      dice.pick(colors),
    ];
    return (
      circle(x, y, r, color, dice.between(0.3, 0.75)) +
      `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="none" stroke="#fff" stroke-opacity=".25" stroke-width="2"/>`
    );
  }).join('');
}

/** Leaves, blossoms or a crowd of anything round. */
export function foliage(
  dice: Dice,
  count: number,
  colors: readonly string[],
  area: Area,
  size: readonly [number, number],
): string {
  return Array.from({ length: count }, () => {
    const r = dice.between(...size);
    const [x, y] = [dice.between(...area.x), dice.between(...area.y)];
    // The turn names the ellipse's own centre; without it the shape would swing around the
    // picture's origin.
    return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(r)}" ry="${round(r * dice.between(0.5, 0.95))}" fill="${dice.pick(colors)}" fill-opacity="${round(dice.between(6, 10)) / 10}" transform="rotate(${dice.whole(0, 180)} ${round(x)} ${round(y)})"/>`;
  }).join('');
}

/** Heaps of cloud with a flat base. */
export function clouds(dice: Dice, count: number, area: Area, color: string): string {
  return Array.from({ length: count }, () => {
    const [x, y, size] = [dice.between(...area.x), dice.between(...area.y), dice.between(0.6, 1.5)];
    const puffs = [-2, -1, 0, 1, 2]
      .map((step) => {
        // Puffs shrink outwards: before scaling by size, the middle one has a radius of 55.2 to 62
        // and the outer ones 21.2 to 34.8.
        const r = (62 - Math.abs(step + dice.between(-0.4, 0.4)) * 17) * size;
        return circle(x + step * 52 * size, y - r * 0.5, r, color);
      })
      .join('');
    return (
      puffs + rect(x - 130 * size, y - 26 * size, 260 * size, 30 * size, color, `rx="${round(15 * size)}"`)
    );
  }).join('');
}

/** A line of hills or mountains from edge to edge, filled down to the ground. */
export function ridge(dice: Dice, y: number, rise: number, steps: number, fill: string): string {
  const down = height + bleed;
  const step = (width + 2 * bleed) / steps;
  // Starts at the lower left corner, so that closing the path fills everything under the line.
  let d = `M${-bleed},${down} L${-bleed},${round(y + dice.between(-rise, rise))}`;
  for (let index = 1; index <= steps; index++) {
    const x = -bleed + index * step;
    // The curve bends towards a point halfway along the step, while its end strays only 0.6 as
    // far. With rise 50, bends move by up to 50 and ends by up to 30.
    d += ` Q${round(x - step * 0.5)},${round(y + dice.between(-rise, rise))} ${round(x)},${round(y + dice.between(-rise, rise) * 0.6)}`;
  }
  return `<path d="${d} L${width + bleed},${down} Z" fill="${fill}"/>`;
}

/** Houses in a row with windows that may be lit. */
export function skyline(
  dice: Dice,
  base: number,
  heights: readonly [number, number],
  colors: readonly string[],
  lit: readonly string[],
): string {
  let drawn = '';
  for (let x = -bleed; x < width + bleed;) {
    const w = dice.between(60, 150);
    const h = dice.between(...heights);
    // Two extra units of width slip under the next house and hide the seam; ten extra units of
    // height go below base, for the ground to cover.
    drawn += rect(x, base - h, w + 2, h + 10, dice.pick(colors));
    // An empty lit list means no windows, and also keeps the dice from picking out of nothing. A
    // house 100 wide and 100 high gets three columns and three rows of places, each lit with a
    // chance of 0.45.
    for (let wy = base - h + 18; lit.length > 0 && wy < base - 14; wy += 30) {
      for (let wx = x + 12; wx < x + w - 18; wx += 25) {
        if (dice.chance(0.45))
          drawn += rect(wx, wy, 13, 16, dice.pick(lit), `fill-opacity="${round(dice.between(4, 10)) / 10}"`);
      }
    }
    x += w;
  }
  return drawn;
}

/** Shelves with books, bottles or parcels side by side. */
export function shelves(
  dice: Dice,
  area: Area,
  rows: number,
  wood: string,
  colors: readonly string[],
  full = 0.92,
): string {
  const rowHeight = (area.y[1] - area.y[0]) / rows;
  let drawn = '';
  for (let row = 0; row < rows; row++) {
    const floor = area.y[0] + (row + 1) * rowHeight;
    for (let x = area.x[0]; x < area.x[1];) {
      const w = dice.between(16, 40);
      const h = rowHeight * dice.between(0.56, 0.86);
      // A missing item still uses up its width, which leaves a gap. The last item may stick out
      // past the area, because the loop tests only where an item starts.
      if (dice.chance(full)) drawn += rect(x, floor - h - 8, w - 2, h, dice.pick(colors));
      x += w;
    }
    // Drawn after the goods, so the board covers their lowest two units and they seem to stand on
    // it.
    drawn += rect(area.x[0], floor - 10, area.x[1] - area.x[0], 14, wood);
  }
  return drawn;
}

export function lamp(id: string, x: number, y: number, size: number, shade: string, light: string): string {
  // The glow goes over the cord but under the shade and its bright opening, which keeps those two
  // crisp.
  return (
    `<path d="M${x},-60 L${x},${y - size * 0.5}" stroke="#2b211d" stroke-width="4"/>` +
    glow(id, x, y + size * 0.2, size * 3.4, light, 0.75) +
    `<path d="M${x - size * 0.75},${y + size * 0.25} C${x - size * 0.7},${y - size * 0.55} ${x + size * 0.7},${y - size * 0.55} ${x + size * 0.75},${y + size * 0.25} Z" fill="${shade}"/>` +
    `<ellipse cx="${x}" cy="${y + size * 0.25}" rx="${size * 0.68}" ry="${size * 0.14}" fill="#fffbe8"/>`
  );
}
