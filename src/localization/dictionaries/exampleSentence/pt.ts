/**
 * Portuguese headings and button for the status and introduction examples.
 */
export default {
  tweetingTitle: 'Exemplos de status',
  selfIntroductionTitle: 'Exemplos de apresentação',
  UseThisExample: 'Usar este exemplo',
};
