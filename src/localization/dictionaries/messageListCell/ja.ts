/**
 * Japanese texts for a chat row; Pinned describes a state, not an action.
 */
export default {
  sendMessageButton: { Title: 'メッセージを送ってみよう！' },
  hideButton: { Title: '非表示にする' },
  fixTopButton: { Title: 'ピン留めする' },
  releaseFixButton: { Title: 'ピン留めを外す' },
  Pinned: 'ピン留め中',
  SeeMore: 'もっと見る',
};
