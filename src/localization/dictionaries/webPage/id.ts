/**
 * Indonesian default title for a web page's header, spelled as in English.
 */
export default {
  DefaultHeaderTitle: 'Quorel',
};
