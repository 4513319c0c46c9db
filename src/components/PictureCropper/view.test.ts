/*
 * Checks the view's arithmetic through the crops it yields: limits on moving and zooming, turning,
 * small pictures and shapes other than a square.
 */
import { moved, toCrop, turned, wholePicture, zoomed, type View } from './view';

/**
 * The widest square is 3000, centred at 1500, 2000, so an untouched crop starts at `y` 500.
 */
const start = wholePicture({ width: 3000, height: 4000, shape: 1 });
const repeat = (times: number, step: (view: View) => View) =>
  Array.from({ length: times }).reduce<View>((view) => step(view), start);

// Zooming ends at a sixth of the widest part, 3000 / 6 = 500, as that is more than the least of
// 320 pixels.
it.each([
  ['untouched', start, { x: 0, y: 500, width: 3000, height: 3000 }],
  ['pulled far down', moved(start, 0, 9), { x: 0, y: 0, width: 3000, height: 3000 }],
  ['pulled far up and left', moved(start, -9, -9), { x: 0, y: 1000, width: 3000, height: 3000 }],
  ['zoomed out', zoomed(start, 0.1), { x: 0, y: 500, width: 3000, height: 3000 }],
  ['zoomed in', zoomed(start, 2), { x: 750, y: 1250, width: 1500, height: 1500 }],
  [
    'zoomed at its top left corner',
    zoomed(start, 2, -0.5, -0.5),
    { x: 0, y: 500, width: 1500, height: 1500 },
  ],
  [
    'zoomed in without end',
    repeat(50, (view) => zoomed(view, 2)),
    { x: 1250, y: 1750, width: 500, height: 500 },
  ],
])('a picture %s gives a square that lies within it', (_, view, crop) => {
  expect(toCrop(view)).toEqual({ quarterTurns: 0, ...crop });
});

it('keeps what lies in the middle while the picture is turned, and comes back after four turns', () => {
  // The middle ends at 500, 500. After a turn the picture is 4000 wide, so the middle lies at `x`
  // 4000 - 500 = 3500 and the crop starts at 3000.
  const corner = moved(zoomed(start, 3), 9, 9);
  expect(toCrop(corner)).toMatchObject({ x: 0, y: 0, width: 1000, height: 1000 });
  expect(toCrop(turned(corner))).toEqual({ quarterTurns: 1, x: 3000, y: 0, width: 1000, height: 1000 });
  expect(turned(turned(turned(turned(corner))))).toEqual(corner);
});

it('takes a small picture as it is', () => {
  // The widest part is 80, already below the least of 320, so zooming changes nothing.
  const view = zoomed(wholePicture({ width: 100, height: 80, shape: 1 }), 4);
  expect(toCrop(view)).toEqual({ quarterTurns: 0, x: 10, y: 0, width: 80, height: 80 });
});

it('keeps a document’s shape, also when the picture is turned below its frame', () => {
  // Once turned, the picture is 3300 by 2100, and its height limits the part to 2100 / 1.5 = 1400
  // in width.
  const card = wholePicture({ width: 2100, height: 3300, shape: 1.5 });
  expect(toCrop(card)).toEqual({ quarterTurns: 0, x: 0, y: 75, width: 2100, height: 3150 });
  expect(toCrop(turned(card))).toEqual({ quarterTurns: 1, x: 950, y: 0, width: 1400, height: 2100 });
});
