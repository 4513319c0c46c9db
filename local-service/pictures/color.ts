type Rgb = [number, number, number];

/** Red, green and blue of a colour, 0 to 255. */
export function channels(hex: string): Rgb {
  const value = Number.parseInt(hex.slice(1), 16);
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

function format(rgb: Rgb): string {
  return `#${rgb
    .map((part) =>
      Math.max(0, Math.min(255, Math.round(part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** `share` 0 gives the first colour, 1 the second. */
export function mix(one: string, other: string, share: number): string {
  const [a, b] = [channels(one), channels(other)];
  return format(a.map((part, index) => part + ((b[index] ?? 0) - part) * share) as Rgb);
}

export function darker(color: string, share: number): string {
  return mix(color, '#1a0f1c', share);
}

export function lighter(color: string, share: number): string {
  return mix(color, '#fff6ea', share);
}

/** How far two colours lie apart; below 60 they pass for one another. */
export function distance(one: string, other: string): number {
  const [a, b] = [channels(one), channels(other)];
  return Math.hypot(...a.map((part, index) => part - (b[index] ?? 0)));
}
