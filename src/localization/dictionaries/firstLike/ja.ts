/**
 * Japanese text, which calls the like the member's first outright.
 */
export default {
  TitleText: 'はじめてのいいね！',
  SubTitleText: 'お相手を見てみましょう',
  ConfirmLikes: 'いいね！を確認する',
};
