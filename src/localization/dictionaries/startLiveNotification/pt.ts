/**
 * Portuguese notice that someone went live, with {{name}} opening the sentence.
 */
export default {
  Message: '{{name}} acabou de entrar ao vivo',
  Later: 'Depois',
  See: 'Ver as lives',
};
