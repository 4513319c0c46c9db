/**
 * The English name of the default Android notification channel.
 */
export default {
  defaultChannel: 'Notifications',
};
