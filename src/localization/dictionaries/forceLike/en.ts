/**
 * English heading for today's picks, which promises that likes are free.
 */
export default {
  recommend: {
    title: 'Today’s picks: likes are free',
  },
};
