/**
 * English prompt to pay for continuing a chat; {{userName}} is the partner.
 */
export default {
  modal: {
    Description: 'Become a paid member to keep talking with {{userName}}',
    DetailButtonTitle: 'See the plans',
  },
};
