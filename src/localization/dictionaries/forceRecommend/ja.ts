export default {
  alreadyLikedUser: 'すでにいいね！を送ったお相手です。',
};
