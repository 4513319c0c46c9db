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
