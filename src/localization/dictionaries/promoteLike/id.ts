/**
 * Indonesian texts for free likes; remaining labels the time still left.
 */
export default {
  firstPressLimited: 'Hanya sebentar',
  Title: 'Like gratis selama {{minutes}} menit',
  remaining: 'Sisa waktu',
};
