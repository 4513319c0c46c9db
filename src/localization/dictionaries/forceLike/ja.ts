/**
 * Japanese heading for today's picks, which promises that likes are free.
 */
export default {
  recommend: {
    title: '今日のおすすめに無料でいいね！',
  },
};
