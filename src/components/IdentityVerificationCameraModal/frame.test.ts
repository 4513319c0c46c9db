import { framedPart } from './frame';

it.each([
  ['upright', 3000, 4000, { originX: 450, originY: 336, width: 2100, height: 3328 }],
  ['sideways', 4000, 3000, { originX: 336, originY: 450, width: 3328, height: 2100 }],
  ['by a square sensor', 2000, 2000, { originX: 300, originY: 0, width: 1400, height: 2000 }],
])('a photo taken %s gives what lay in the frame, and nothing beside the photo', (_, width, height, part) => {
  expect(framedPart({ width, height })).toEqual(part);
});
