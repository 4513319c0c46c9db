import { camel, type Wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { GenreSchema, PickUpGenreSchema } from './records';

export const getGenres = () => memberRequest({ path: '/v1/users/genres', quiet: true });

const path = '/v1/users/genre';
export const postJoinGenre = (genreId: number) =>
  memberRequest({ path, multipart: { genre_id: genreId }, quiet: true });
export const deleteGenre = (genreId: number) =>
  memberRequest({ path, method: 'delete', query: { genre_id: genreId }, quiet: true });

const pickUpGenre = ({ genre, user_images }: Wire) => ({
  ...camel(genre),
  userImages: Array.isArray(user_images) ? user_images.map(camel) : user_images,
});

export const parseGenreResponse = (reply: Reply) => ({
  pickUpGenre: parseRows(reply, 'pick_up_genre', PickUpGenreSchema, pickUpGenre).rows,
  genre: parseRows(reply, 'genre', GenreSchema, ({ genre }) => camel(genre)).rows,
});
