/**
 * Japanese warning about a reported member; SeeMore names the yellow card itself.
 */
export default {
  Title: '警告を受けたお相手です',
  Message: '他の会員から通報がありました。お金のやりとりなどには十分ご注意ください。',
  SeeMore: 'イエローカードとは',
  DontShowAgain: '次回から表示しない',
};
