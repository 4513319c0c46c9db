export default {
  RemainCoin: '残りコイン',
};
