/**
 * The Portuguese name of the default Android notification channel.
 */
export default {
  defaultChannel: 'Notificações',
};
