/**
 * Indonesian heading for today's picks, which promises that likes are free.
 */
export default {
  recommend: {
    title: 'Pilihan hari ini, like gratis',
  },
};
