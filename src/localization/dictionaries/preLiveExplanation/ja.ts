/**
 * Japanese texts that introduce broadcasting; Pending means waiting for the bank transfer.
 */
export default {
  ScreenHeaderName: 'ライブ配信',
  RemainCashCaption: '残りキャッシュ',
  Pending: '振込待ち',
  Press: 'ボタンを押すだけで配信できます',
  Gifts: 'ギフトが届くとキャッシュになります',
  Staff: 'スタッフが見守るので安心です',
};
