/**
 * Japanese texts of the note form, where 文字 directly follows each {{count}}.
 */
export default {
  CategoryTitle: 'カテゴリー',
  SelectPlaceholder: '選択してください',
  SelectMenuTitle: 'カテゴリーを選択',
  BodyTitle: 'メモ',
  BodyPlaceholder: '{{count}}文字以内で入力',
  WordsRemaining: 'あと{{count}}文字',
  Description: 'メモはお相手には見えません。',
  Saved: '保存しました',
  Deleted: '削除しました',
};
