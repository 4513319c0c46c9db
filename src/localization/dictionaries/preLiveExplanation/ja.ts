export default {
  ScreenHeaderName: 'ライブ配信',
  RemainCashCaption: '残りキャッシュ',
  Pending: '振込待ち',
};
