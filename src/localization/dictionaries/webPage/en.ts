/**
 * English default title for a web page's header, the app's name.
 */
export default {
  DefaultHeaderTitle: 'Quorel',
};
