/**
 * Indonesian alert texts for an account that cannot go on, keyed by the reason. Age and identity
 * cases label their Button with the check it leads to, while other points to the notifications and
 * merely closes. The pending entry has a Title and a two-line Caption but no Button, so a reader
 * of these entries must allow for that.
 */
export default {
  alert: {
    ageCertificationRequired: {
      Title: 'Verifikasi usiamu dulu, ya',
      Caption: 'Usiamu perlu diverifikasi supaya kamu bisa terus memakai quorel.',
      Button: 'Ke verifikasi usia',
    },
    selfCertificationRequired: {
      Title: 'Verifikasi identitasmu dulu, ya',
      Caption: 'Identitasmu perlu diverifikasi supaya kamu bisa terus memakai quorel.',
      Button: 'Ke verifikasi identitas',
    },
    pending: {
      Title: 'Akunmu sedang diperiksa',
      Caption: 'Staf kami sedang memeriksanya.\nTunggu sebentar, ya.',
    },
    other: {
      Title: 'Akunmu dibatasi',
      Caption: 'Lihat notifikasi untuk info lengkapnya.',
      Button: 'Tutup',
    },
  },
};
