/**
 * Indonesian notice that someone went live, with {{name}} opening the sentence.
 */
export default {
  Message: '{{name}} baru saja mulai live',
  Later: 'Nanti',
  See: 'Lihat yang live',
};
