/**
 * Japanese text for sending the first likes. Here isForFree opens the title and needs no space:
 * “無料でいいね！を送りましょう”.
 */
export default {
  alreadyLikedUser: 'すでにいいね！を送ったお相手です。',
  letsSendLikeToUser: '気になるお相手に\nいいね！を送ってみましょう',
  title: '{{isForFree}}いいね！を送りましょう',
  isForFree: '無料で',
  subtitle: 'あなたへのおすすめです',
  allLike: '全員にいいね！',
  updateDisplyUsers: 'ほかのお相手を見る',
  startQuorel: 'はじめる',
  shouldLikeUserForMale: '{{count}}人以上にいいね！を送るとはじめられます。',
  shouldLikeUserForFemale: '{{count}}人以上にいいね！を送るとはじめられます。',
};
