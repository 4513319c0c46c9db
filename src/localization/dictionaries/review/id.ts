/**
 * Indonesian texts for rating a date, from question to thanks; {{name}} stands where the other
 * person's name goes and must keep its exact spelling when the sentence is reworded.
 */
export default {
  FirstReviewTitle: 'Bagaimana kencanmu dengan {{name}}?',
  SubTitle: 'Cukup beberapa ketukan.',
  RequiredItem: '* Wajib',
  Reset: 'Atur ulang',
  Submit: 'Kirim',
  ConfirmTitle: 'Kirim jawabanmu?',
  ConfirmMessage: 'Jawabanmu membantu kencan yang lebih baik.',
  Reviewed: 'Terima kasih!',
};
