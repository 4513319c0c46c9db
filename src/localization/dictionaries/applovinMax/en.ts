/**
 * English texts that offer a plan without ads, chosen by sex and then by membership. Only men have
 * a normalChargingMember branch, so a lookup for a woman has to stay with noChargingMember.
 */
export default {
  closeModal: {
    male: {
      noChargingMember: {
        Title: 'Meet more with a plan',
        Description: 'A paid plan opens more of quorel to you. Gold members see no ads either.',
        DetailButtonTitle: 'See the plan',
      },
      normalChargingMember: {
        Title: 'No ads with Gold',
        Description: 'Gold members see no ads and can keep their eyes on the people.',
        DetailButtonTitle: 'See the Gold plan',
      },
    },
    female: {
      noChargingMember: {
        Title: 'No ads with quorel plus',
        Description: 'quorel plus members see no ads and can keep their eyes on the people.',
        DetailButtonTitle: 'See quorel plus',
      },
    },
  },
};
