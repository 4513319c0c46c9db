/**
 * Indonesian texts for the user's own page: age-check status, remaining balances and membership
 * alerts. The alerts are grouped by who sees them, and noChargingWoman alone carries two bodies,
 * one per tab. The others have a single Body, so code reading them can't treat all four groups
 * alike.
 */
export default {
  ScreenHeaderName: 'Profilku',
  Status: 'Status',
  AgeUnconfirmed: 'Usia belum dikonfirmasi',
  UnderReview: 'Sedang ditinjau',
  AgeConfirmed: 'Usia terkonfirmasi',
  RemainingLikes: 'Sisa Like',
  RemainingPoints: 'Poin',
  RemainingCoins: 'Koin',
  alerts: {
    noChargingWoman: {
      Header: 'Khusus anggota quorel plus',
      LoginTabBody: 'Jadi anggota quorel plus untuk melihat profil pria yang baru saja aktif.',
      GoldVipTabBody: 'Jadi anggota quorel plus untuk melihat profil anggota Gold dan VIP.',
    },
    noChargingMember: {
      Header: 'Khusus anggota Gold',
      Body: 'Untuk menjadi anggota Gold, kamu perlu menjadi anggota berbayar dulu.',
    },
    paidMemberNewUsers: {
      Header: 'Khusus anggota Gold',
      Body: 'Jadi anggota Gold untuk melihat profil wanita yang baru bergabung.',
    },
    paidMemberNewestLogin: {
      Header: 'Khusus anggota Gold',
      Body: 'Jadi anggota Gold untuk melihat profil wanita yang baru saja aktif.',
    },
  },
};
