import {
  generalProfileObject,
  likeAssociationWithUserObject,
  likeRateObject,
  matchAssociationWithUserObject,
} from '@/api/profileRecords';
import { camel, requireRows, type Wire } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { GalleryPage, ProfileMovieGalleryRecordSchema } from './records';

export const getProfileMovies = (page: number) =>
  memberRequest({ path: '/v1/profile_movies', query: { page }, quiet: true });

const galleryRecord = (item: Wire) => ({
  ...likeAssociationWithUserObject(item),
  ...matchAssociationWithUserObject(item),
  ...likeRateObject(item),
  profile: generalProfileObject(item),
  id: item.id,
  approvableStatus: item.approvable_status,
  viewable: item.viewable,
  alreadyViewed: item.already_viewed,
  canWatchMoviesForFree: item.can_watch_movies_for_free,
  movie: camel(item.movie),
});

export const parsedProfileMovieGalleryResponse = (reply: Reply) => ({
  ...parseReply(reply, GalleryPage),
  ...requireRows(ProfileMovieGalleryRecordSchema, bodyOf(reply).profile_movies ?? [], galleryRecord),
});
