/**
 * Japanese texts that offer a plan without ads, by sex and then by membership. The branch for
 * women has no normalChargingMember, as in the other languages.
 */
export default {
  closeModal: {
    male: {
      noChargingMember: {
        Title: '有料会員でもっと出会う',
        Description: '有料会員になると、quorelをもっと楽しめます。ゴールド会員なら広告も表示されません。',
        DetailButtonTitle: 'プランを見る',
      },
      normalChargingMember: {
        Title: 'ゴールド会員なら広告なし',
        Description: 'ゴールド会員になると広告が表示されず、お相手探しに集中できます。',
        DetailButtonTitle: 'ゴールド会員を見る',
      },
    },
    female: {
      noChargingMember: {
        Title: 'quorel plusなら広告なし',
        Description: 'quorel plus会員になると広告が表示されず、お相手探しに集中できます。',
        DetailButtonTitle: 'quorel plusを見る',
      },
    },
  },
};
