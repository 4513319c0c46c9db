/**
 * Japanese texts that call the people recommended and name the 「みてね！」 action.
 */
export default {
  Title: 'あなたにおすすめの人',
  Button: '全員に無料で「みてね！」する',
};
