/**
 * Japanese wording for the important-notice prompt and the label leading to the notice list.
 */
export default {
  Message: '重要なお知らせがあります',
  List: 'お知らせ一覧',
};
