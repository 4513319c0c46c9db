/**
 * Indonesian alert that asks members not to take screenshots and gives the terms of use as the
 * reason.
 */
export default {
  alert: {
    title: 'Mohon jangan ambil tangkapan layar',
    message: 'Menyimpan atau membagikan profil dan pesan anggota lain melanggar syarat penggunaan.',
  },
};
