/*
 * Checks which address a picture is shown at and in what order pictures stand, by handing small
 * made-up pictures straight to the functions, with no store.
 */
import { getAcceptedImageUri, getRawMediaImageUri, hasMainPicture, parseSubImages } from './pictures';
import type { ProfileImage } from './records';

const picture = (approvableStatus: string, value: string, wasAccepted = '', more = {}) =>
  ({ approvableStatus, image: { value, wasAccepted }, main: false, ...more }) as ProfileImage;

// A rejected picture gives way to its predecessor if it has one. The raw address does the reverse
// and falls back on the old one once accepted; empty addresses end as undefined.
it.each([
  ['rejected', 'new', 'old', 'old', 'new'],
  ['rejected', 'new', '', 'new', 'new'],
  ['pending', 'new', 'old', 'new', 'new'],
  ['accepted', 'new', 'old', 'new', 'old'],
  ['accepted', '', '', undefined, undefined],
])('a %s picture "%s" after "%s" shows as %s, straight from the camera as %s', (status, ...rest) => {
  const [value, before, shown, raw] = rest;
  const one = picture(status, value!, before);
  expect([getAcceptedImageUri(one), getRawMediaImageUri(one)]).toEqual([shown, raw]);
});

it('what is under review leads, the others follow by their places; the main one stands apart', () => {
  const at = (sortOrder: number, status: string, main = false) =>
    picture(status, '', '', { sortOrder, main });
  const all = [
    at(0, 'accepted', true),
    at(4, 'accepted'),
    at(9, 'pending'),
    at(2, 'rejected'),
    at(1, 'pending'),
  ];
  // The pending 9 and 1 keep the order they came in, the others are sorted to 2 and 4, and the
  // main picture at 0 is left out.
  expect(parseSubImages(all).map(({ sortOrder }) => sortOrder)).toEqual([9, 1, 2, 4]);
  // A blanked main picture counts as none, just like a missing list.
  expect([all, [at(0, 'blanked', true)], undefined].map(hasMainPicture)).toEqual([true, false, false]);
});
