/**
 * Words the English dialog that tells a member a feature needs paid membership.
 */
export default {
  promotionPayingMember: {
    Title: 'Only for paid members',
    Message: 'You need to become a paid member first.',
    Close: 'Close',
    Detail: 'See more',
  },
};
