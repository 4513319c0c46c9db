/**
 * English texts for rating a date, from question to thanks; the {{name}} marker in
 * FirstReviewTitle must survive edits so that a name can be put in.
 */
export default {
  FirstReviewTitle: 'How was your date with {{name}}?',
  SubTitle: 'A few taps are enough.',
  RequiredItem: '* Required',
  Reset: 'Reset',
  Submit: 'Send',
  ConfirmTitle: 'Send your answers?',
  ConfirmMessage: 'They help everybody to good dates.',
  Reviewed: 'Thank you!',
};
