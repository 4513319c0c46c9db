/**
 * English texts for the user's own page: age-check status, remaining balances and the alerts for
 * features tied to a membership. The noChargingWoman alert has one header with two bodies, chosen
 * by the tab concerned. Members who don't pay yet are told to become paid members before Gold.
 */
export default {
  ScreenHeaderName: 'My Page',
  Status: 'Status',
  AgeUnconfirmed: 'Age not confirmed',
  UnderReview: 'Under review',
  AgeConfirmed: 'Age confirmed',
  RemainingLikes: 'Likes left',
  RemainingPoints: 'Points',
  RemainingCoins: 'Coins',
  alerts: {
    noChargingWoman: {
      Header: 'For quorel plus members',
      LoginTabBody: 'Become a quorel plus member to meet the men who were online most recently.',
      GoldVipTabBody: 'Become a quorel plus member to meet Gold and VIP members.',
    },
    noChargingMember: {
      Header: 'For Gold members',
      Body: 'To become a Gold member, you need to become a paid member first.',
    },
    paidMemberNewUsers: {
      Header: 'For Gold members',
      Body: 'Become a Gold member to meet the women who have just joined.',
    },
    paidMemberNewestLogin: {
      Header: 'For Gold members',
      Body: 'Become a Gold member to meet the women who were online most recently.',
    },
  },
};
