/**
 * The Japanese name of the default Android notification channel.
 */
export default {
  defaultChannel: 'お知らせ',
};
