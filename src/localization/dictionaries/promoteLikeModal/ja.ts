/**
 * Japanese texts for visitors, with a button that likes them all.
 */
export default {
  Title: 'あなたを見に来た人',
  Button: '全員にいいね！する',
};
