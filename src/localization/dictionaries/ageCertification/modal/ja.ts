/**
 * The Japanese prompt to confirm one's age before sending messages.
 */
export default {
  Title: '年齢確認をお願いします',
  Description: '安心してやりとりできるように、メッセージを送る前に年齢を確認しています。',
  DetailButtonTitle: '年齢確認に進む',
};
