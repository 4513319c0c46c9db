/** One box blur along lines that lie `step` apart; whatever lies outside repeats the edge. */
function run(
  from: Uint8Array,
  to: Uint8Array,
  lines: number,
  lineStep: number,
  length: number,
  step: number,
  radius: number,
): void {
  const size = 2 * radius + 1;
  for (let line = 0; line < lines; line++) {
    const start = line * lineStep;
    const end = start + (length - 1) * step;
    let sum = (from[start] ?? 0) * (radius + 1);
    for (let ahead = 1; ahead <= radius; ahead++) sum += from[Math.min(end, start + ahead * step)] ?? 0;
    for (let at = 0; at < length; at++) {
      to[start + at * step] = sum / size;
      sum +=
        (from[Math.min(end, start + (at + radius + 1) * step)] ?? 0) -
        (from[Math.max(start, start + (at - radius) * step)] ?? 0);
    }
  }
}

/** The plane after two box blurs each way, which come close to a lens. */
export function softened(plane: Uint8Array, width: number, height: number, radius: number): Uint8Array {
  const half = Math.max(1, Math.round(radius * 0.7));
  const [one, other] = [new Uint8Array(plane.length), new Uint8Array(plane.length)];
  run(plane, one, height, width, width, 1, half);
  run(one, other, height, width, width, 1, half);
  run(other, one, width, 1, height, width, half);
  run(one, other, width, 1, height, width, half);
  return other;
}
