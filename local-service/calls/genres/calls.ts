/*
 * Lists the genres of a country, lets a member join or leave them and pages through their
 * participants. Membership is kept on the account, in genreIds; the counts and the participants
 * are worked out from it on each request. named turns a genre_id into a genre of the caller's
 * country and refuses an unknown one, so joining, leaving and reading participants start there.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import type { Fields } from '../../core/fields.ts';
import { pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { genresOf } from '../../genres/index.ts';
import type { Genre } from '../../genres/index.ts';
import { masterName } from '../../masters/index.ts';
import { listedMember } from '../../records/listedMember.ts';
import { genreImage } from '../../records/tags.ts';
import { visibleTo } from '../../world/search.ts';

const pageSize = 50;

function named({ country }: MemberRequest, fields: Fields): Genre {
  // A missing genre_id matches no genre, so it ends in the same refusal as an unknown one.
  const genre = genresOf(country).find(({ id }) => id === fields.number('genre_id'));
  if (!genre) throw new Refusal('missing', errorCode.notFound, 404);
  return genre;
}

interface GenreRow {
  genre: {
    id: number;
    name: string;
    description: string;
    image: string;
    pickup: boolean;
    registered: boolean;
    sort_order: number;
    male_member_count: number;
    female_member_count: number;
    need_points: number;
  };
}

function row({ me, world, country, origin }: MemberRequest, genre: Genre): GenreRow {
  // Counts go over all accounts of the country, without leaving out the caller, and not over those
  // visible to the caller. They can therefore be higher than the number of participants listed.
  // With 12 members and 5 men, 7 are counted as women.
  const members = [...world.accounts.values()].filter(
    (account) => account.country === country && account.genreIds.includes(genre.id),
  );
  const men = members.filter(({ sex }) => sex === 'male').length;
  return {
    genre: {
      id: genre.id,
      name: genre.name,
      description: genre.description,
      image: genreImage(country, genre, origin),
      pickup: genre.isPickedUp,
      registered: me.genreIds.includes(genre.id),
      sort_order: genre.id,
      male_member_count: men,
      female_member_count: members.length - men,
      need_points: genre.needPoints,
    },
  };
}

const participants = ({ me, world }: MemberRequest, genre: Genre) =>
  visibleTo(me, world).filter((account) => account.genreIds.includes(genre.id));

/**
 * A picked-up genre appears in both lists. Its user_images drop members without a picture before
 * cutting to five, so with 8 participants and 2 without a picture there are still 5.
 */
const readGenres = memberCall('GET', '/v1/users/genres', 'query', (request) => {
  const genres = genresOf(request.country);
  return ok({
    result: true,
    message: '',
    pick_up_genre: genres
      .filter((genre) => genre.isPickedUp)
      .map((genre) => ({
        ...row(request, genre),
        user_images: participants(request, genre)
          .flatMap((account) => listedMember(account, request.origin).profile_image ?? [])
          .slice(0, 5)
          .map((user_image) => ({ user_image })),
      })),
    genre: genres.map((genre) => row(request, genre)),
  });
});

const path = '/v1/users/genre';

const join = memberCall('POST', path, 'query', (request) => {
  const { id } = named(request, request.body);
  const { me } = request;
  // Joining twice changes nothing, so an id isn't added to genreIds again.
  if (!me.genreIds.includes(id)) me.genreIds = [...me.genreIds, id];
  return done();
});

const leave = memberCall('DELETE', path, 'query', (request) => {
  const { id } = named(request, request.query);
  request.me.genreIds = request.me.genreIds.filter((joined) => joined !== id);
  return done();
});

/** Who joined a locked genre is opened one by one, for points. */
const readParticipants = memberCall('GET', path, 'query', (request) => {
  const { me, world, query, origin } = request;
  // The opened mark is looked up under member id and genre id: for member 12 in genre 3 the key is
  // 12/3.
  const genre = named(request, query);
  return ok({
    result: true,
    message: '',
    users: pageOf(participants(request, genre), query, pageSize).map((account) => ({
      profile: {
        ...listedMember(account, origin),
        comment: account.texts.tweet,
        opened: world.purchases.opened(me.id, 'tag', `${account.id}/${genre.id}`) !== undefined,
      },
      annual_income:
        account.sex === 'male'
          ? masterName(account.country, 'annual_income', account.choices.annualIncomeId)
          : null,
    })),
  });
});

export const genreCalls = [readGenres, join, leave, readParticipants];
