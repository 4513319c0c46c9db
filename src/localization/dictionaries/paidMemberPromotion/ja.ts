/**
 * Japanese prompt to pay; さん follows {{userName}}, so pass the name without an honorific.
 */
export default {
  modal: {
    Description: '有料会員になると、{{userName}}さんとのやりとりを続けられます',
    DetailButtonTitle: 'プランを見る',
  },
};
