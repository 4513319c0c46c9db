/**
 * Words the same paid-membership dialog in Indonesian, using the informal "kamu".
 */
export default {
  promotionPayingMember: {
    Title: 'Khusus anggota berbayar',
    Message: 'Kamu perlu menjadi anggota berbayar dulu.',
    Close: 'Tutup',
    Detail: 'Lihat detail',
  },
};
