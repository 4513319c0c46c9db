/**
 * Indonesian headings and button for the status and introduction examples.
 */
export default {
  tweetingTitle: 'Contoh status',
  selfIntroductionTitle: 'Contoh perkenalan diri',
  UseThisExample: 'Gunakan contoh ini',
};
