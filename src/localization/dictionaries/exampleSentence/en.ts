/**
 * English headings and button for the status and introduction examples.
 */
export default {
  tweetingTitle: 'Status examples',
  selfIntroductionTitle: 'Introduction examples',
  UseThisExample: 'Use this example',
};
