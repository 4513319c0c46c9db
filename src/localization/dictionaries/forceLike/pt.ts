/**
 * Portuguese heading for today's picks, which promises that likes are free.
 */
export default {
  recommend: {
    title: 'Sugestões de hoje: curta de graça',
  },
};
