/**
 * Japanese headings and button for the status and introduction examples.
 */
export default {
  tweetingTitle: 'ひとことの例文',
  selfIntroductionTitle: '自己紹介の例文',
  UseThisExample: 'この例文を使う',
};
