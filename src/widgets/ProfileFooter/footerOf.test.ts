import { footerOf, type Circumstances, type Footer } from './footerOf';

const liked = { hasOutgoingLike: true };

it.each<[Footer, Parameters<typeof footerOf>[0], Circumstances]>([
  ['ownPost', {}, { isOwnProfile: true, transitionSource: 'MeetUp' }],
  ['nothing', {}, { isOwnProfile: true }],
  ['nothing', { roomId: 'room' }, { freeLikeRelationType: 'today_recommend' }],
  ['message', { roomId: 'room', hasIncomingLike: true }, { transitionSource: 'DailyPickup' }],
  ['message', { roomId: 'room', ...liked }, { isFullSizeButton: false }],
  ['like', { roomId: 'room', hasIncomingLike: true }, { transitionSource: 'ForceRecommend' }],
  ['like', { roomId: 'room', ...liked }, { transitionSource: 'ForceRecommend' }],
  ['match', { hasIncomingLike: true, ...liked }, { transitionSource: 'DailyPickup' }],
  ['directMessage', liked, { isVip: true, transitionSource: 'Genre' }],
  ['dailyPickup', liked, { isVip: true, transitionSource: 'DailyPickup' }],
  ['lookAtMeSent', { ...liked, hasOutgoingSuperLike: true }, { transitionSource: 'MeetUp' }],
  ['lookAtMe', liked, { transitionSource: 'MeetUp' }],
  ['likeWithMessage', {}, { transitionSource: 'Genre' }],
  ['like', {}, { isVip: true }],
  ['like', { hasIncomingLike: true }, { transitionSource: 'ProfileMovieGallery', isFullSizeButton: false }],
])('offers "%s" to members who stand like %j in %j', (footer, relation, circumstances) => {
  expect(footerOf(relation, circumstances)).toBe(footer);
});
