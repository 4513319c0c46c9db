/**
 * Holds the Japanese word for the previous day, without a particle.
 */
export default {
  Yesterday: '昨日',
};
