export default {
  RemainCashCaption: '残りキャッシュ',
};
