/**
 * Indonesian texts that offer a plan without ads, chosen by sex and then by membership. Men are
 * pointed to a paid plan or Gold, women to quorel plus, which has just the noChargingMember
 * branch.
 */
export default {
  closeModal: {
    male: {
      noChargingMember: {
        Title: 'Lebih banyak kenalan dengan paket',
        Description: 'Paket berbayar membuka lebih banyak fitur quorel. Anggota Gold juga bebas iklan.',
        DetailButtonTitle: 'Lihat paket',
      },
      normalChargingMember: {
        Title: 'Tanpa iklan dengan Gold',
        Description: 'Anggota Gold tidak melihat iklan dan bisa fokus mencari pasangan.',
        DetailButtonTitle: 'Lihat paket Gold',
      },
    },
    female: {
      noChargingMember: {
        Title: 'Tanpa iklan dengan quorel plus',
        Description: 'Anggota quorel plus tidak melihat iklan dan bisa fokus mencari pasangan.',
        DetailButtonTitle: 'Lihat quorel plus',
      },
    },
  },
};
