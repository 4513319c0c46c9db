/**
 * Japanese texts for free likes; 分間 follows {{minutes}}, so pass a bare number.
 */
export default {
  firstPressLimited: '今だけ限定',
  Title: '{{minutes}}分間いいね！無料',
  remaining: '残り時間',
};
