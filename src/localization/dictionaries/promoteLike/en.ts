/**
 * English texts for a spell of free likes; {{minutes}} is its length.
 */
export default {
  firstPressLimited: 'Only for a short time',
  Title: 'Likes are free for {{minutes}} minutes',
  remaining: 'Time left',
};
