/** Where a profile was opened from; the profile and the chat after it follow it. */
export const TransitionSource = {
  Default: 'Default',
  MeetUp: 'MeetUp',
  Genre: 'Genre',
  ForceRecommend: 'ForceRecommend',
  Self: 'Self',
  Live: 'Live',
  DailyPickup: 'DailyPickup',
  ProfileMovieGallery: 'ProfileMovieGallery',
  DailyLikeRecommend: 'DailyLikeRecommend',
} as const;
export type TransitionSource = (typeof TransitionSource)[keyof typeof TransitionSource];

/** Found by a post or a genre, which the service is told: whoever writes then has something to write about. */
export const isFoundByPost = (source: TransitionSource | undefined): boolean =>
  source === TransitionSource.MeetUp || source === TransitionSource.Genre;
