/**
 * Japanese default title for a web page's header, in lower case here.
 */
export default {
  DefaultHeaderTitle: 'quorel',
};
