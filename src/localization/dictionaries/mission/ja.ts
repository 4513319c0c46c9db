/**
 * Japanese texts for missions; {{date}} needs a bare number because 日 follows.
 */
export default {
  ScreenHeaderName: 'ミッション',
  Cleared: '達成済み',
  RemainDate: 'あと{{date}}日',
  Challenge: '挑戦する',
  Detail: '詳細',
};
