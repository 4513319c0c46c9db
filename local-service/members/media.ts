import { Dice } from './dice.ts';
import type { Audience, Member, MemberMovie, MemberPicture } from './types.ts';

/** Thumbnails of movies are numbered from here, clear of the pictures. */
const firstThumbnail = 100;

const movie = (member: Member, place: number, rest: Partial<MemberMovie> = {}): MemberMovie => ({
  id: member.id * 10 + place,
  path: `/movies/${member.id}/${firstThumbnail + place}`,
  thumbnail: firstThumbnail + place,
  state: 'accepted',
  role: 'normal',
  ...rest,
});

function chooseAudience(dice: Dice, picture: MemberPicture): Audience {
  if (picture.index < 2 || picture.role === 'raw') return 'show_public';
  return dice.weighted([
    ['show_public', 76],
    ['relation_user_only', 12],
    ['matching_user_only', 8],
    ['show_private', 4],
  ] as const);
}

/** Movies, and who may see which picture. Rolled with dice of its own, so that the members stay who they are. */
export function withMedia(member: Member): Member {
  const dice = new Dice(member.id * 7 + 3);
  const count = dice.chance(member.sex === 'female' ? 0.35 : 0.15) ? dice.pick([1, 1, 2]) : 0;
  const movies = Array.from({ length: count }, (_, place) => movie(member, place));
  if (member.sex === 'female' && dice.chance(0.1)) movies.push(movie(member, 5, { role: 'raw' }));
  return {
    ...member,
    pictures: member.pictures.map((picture) => ({ ...picture, audience: chooseAudience(dice, picture) })),
    movies,
  };
}

/** A member with everything that can be locked: the first one of each sex and country. */
export function withEveryMedium(member: Member): Member {
  const audiences: Audience[] = [
    'show_public',
    'relation_user_only',
    'matching_user_only',
    'show_private',
    'show_public',
  ];
  return {
    ...member,
    isPrivate: false,
    pictures: audiences.map((audience, index) => ({
      id: member.id * 10 + index,
      index,
      main: index === 0,
      sortOrder: index,
      state: 'accepted',
      role: index === 4 ? 'raw' : 'normal',
      audience,
    })),
    movies: [movie(member, 0), movie(member, 1), movie(member, 5, { role: 'raw' })],
  };
}
