/**
 * Portuguese wording for the important-notice prompt, whose button label reads "see all".
 */
export default {
  Message: 'Há um aviso importante',
  List: 'Ver todos',
};
