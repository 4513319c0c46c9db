import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';

/** Nobody is on air, and nobody has movies in the gallery. */
const liveCasts = memberCall('GET', '/v1/livecasts', 'query', () =>
  ok({ result: true, message: '', livecasts: [] }),
);

const movieGallery = memberCall('GET', '/v1/profile_movies', 'query', ({ query }) =>
  ok({
    result: true,
    message: '',
    profile_movies: [],
    loaded_page_index: query.number('page') ?? 1,
    loaded_page_count: 20,
  }),
);

export const liveCalls = [liveCasts, movieGallery];
