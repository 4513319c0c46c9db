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
  return `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;
}

/** The same path seen in a mirror that stands at x = 0; the path must use absolute coordinates. */
export function mirrored(d: string): string {
  return d.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, x: string, y: string) => `${-Number(x)},${y}`);
}
