/**
 * Portuguese texts for the notice list; "não lido" describes a single notice.
 */
export default {
  ScreenHeaderName: 'Avisos',
  allReadButton: 'Ler tudo',
  Important: 'Importante',
  System: 'Sistema',
  Unread: 'não lido',
};
