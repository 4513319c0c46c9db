/**
 * Portuguese texts that offer a plan without ads, chosen by sex and then by membership. A branch
 * added here, such as normalChargingMember for women, has to be added to the other languages too.
 */
export default {
  closeModal: {
    male: {
      noChargingMember: {
        Title: 'Conheça mais gente com um plano',
        Description: 'Um plano pago abre mais do quorel para você. Membros Gold também não veem anúncios.',
        DetailButtonTitle: 'Ver o plano',
      },
      normalChargingMember: {
        Title: 'Sem anúncios com o Gold',
        Description: 'Membros Gold não veem anúncios e podem se concentrar na busca.',
        DetailButtonTitle: 'Ver o plano Gold',
      },
    },
    female: {
      noChargingMember: {
        Title: 'Sem anúncios com o quorel plus',
        Description: 'Membros quorel plus não veem anúncios e podem se concentrar na busca.',
        DetailButtonTitle: 'Ver o quorel plus',
      },
    },
  },
};
