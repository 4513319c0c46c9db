export const round = (value: number): number => Math.round(value * 10) / 10;

export type Point = readonly [x: number, y: number];

/** A strand along a curve: as wide as told at its root, pointed at its end. */
export function lock(from: Point, bend1: Point, bend2: Point, to: Point, width: number): string {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [(-dy / length) * (width / 2), (dx / length) * (width / 2)];
  const at = (point: Point, side: number) => `${round(point[0] + nx * side)},${round(point[1] + ny * side)}`;
  return (
    `M${at(from, 1)} C${at(bend1, 1)} ${at(bend2, 0.9)} ${at(to, 0)} ` +
    `C${at(bend2, -0.9)} ${at(bend1, -1)} ${at(from, -1)} Z`
  );
}

export function path(d: string, fill: string, more = ''): string {
  return `<path d="${d}" fill="${fill}" ${more}/>`;
}

export function line(d: string, stroke: string, width: number, opacity = 1): string {
  return `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" stroke-opacity="${opacity}"/>`;
}

/**
 * The same path seen in a mirror that stands at x = 0. It is told backwards, so that it still runs the
 * same way round: shapes that overlap within one path would cut holes into one another otherwise.
 * Knows absolute M, C, L and Z.
 */
export function mirrored(d: string): string {
  const steps = [...d.matchAll(/([MCL])([^MCLZ]*)/g)].map(([, , numbers = '']) =>
    [...numbers.matchAll(/(-?[\d.]+),(-?[\d.]+)/g)].map(([, x, y]) => `${-Number(x)},${y}`),
  );
  let back = `M${steps.at(-1)?.at(-1)}`;
  for (let at = steps.length - 1; at > 0; at--) {
    const step = steps[at] ?? [];
    const end = steps[at - 1]?.at(-1);
    back += step.length === 3 ? ` C${step[1]} ${step[0]} ${end}` : ` L${end}`;
  }
  return d.includes('Z') ? `${back} Z` : back;
}

/** A closed outline that is the same on both sides of x = 0, told by its right half from top to bottom. */
export function symmetric(top: Point, curves: readonly (readonly [Point, Point, Point])[]): string {
  const at = ([x, y]: Point, side = 1) => `${round(x * side)},${round(y)}`;
  const right = curves.map((curve) => `C${curve.map((point) => at(point)).join(' ')}`).join(' ');
  const ends = [top, ...curves.map(([, , end]) => end)];
  const left = curves
    .map(([one, two], index) => `C${at(two, -1)} ${at(one, -1)} ${at(ends[index] ?? top, -1)}`)
    .reverse()
    .join(' ');
  return `M${at(top)} ${right} L${at(ends.at(-1) ?? top, -1)} ${left} Z`;
}
