/**
 * Japanese tag text; needPoints fills the price below the tap prompt.
 */
export default {
  leaveGroup: 'このタグを外す',
  participated: 'タグを追加しました',
  withdrawn: 'タグを外しました',
  joinGenre: '＋ このタグを追加',
  joinedGenre: '✔︎ 追加済み',
  openWithTap: 'タップで開封\n({{needPoints}}pt)',
};
