/**
 * Japanese message for a lost connection, asking to check it and retry.
 */
export default {
  ErrorTitle: 'インターネットに接続できません',
  OfflineDescription: '通信環境をご確認のうえ、もう一度お試しください。',
};
