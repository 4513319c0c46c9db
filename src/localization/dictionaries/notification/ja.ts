/**
 * Japanese texts for the notice list; 既読 and 未読 are opposite states.
 */
export default {
  ScreenHeaderName: 'お知らせ',
  allReadButton: 'すべて既読',
  Important: '重要',
  System: 'システム',
  Unread: '未読',
};
