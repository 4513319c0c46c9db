/**
 * The Indonesian name of the default Android notification channel.
 */
export default {
  defaultChannel: 'Notifikasi',
};
