/**
 * Indonesian text for what members said about their dates. The word “dengannya” fits a man or a
 * woman, so goldPlan and coinModal need no separate forms here, unlike in English and Portuguese.
 * The price of 5 points is written out in both Caption3 and Submit, and the two must agree.
 */
export default {
  TabTitle: 'Kencan',
  Title: 'Kesan saat kencan',
  Caption: 'Diceritakan anggota setelah kencan.',
  modal: {
    TitleCaption: 'Dari kencan sungguhan',
    Title: 'Ulasan kencan',
    Caption:
      'Setelah kencan, anggota menceritakan kesannya. Jawaban mereka menunjukkan apa yang bisa kamu harapkan.',
    Beta: 'Fitur ini baru dan masih bisa berubah.',
    Title2: 'Cara membacanya',
    Caption2:
      'Makin dekat tanda ke sebuah jawaban, makin banyak yang memilihnya. Jawaban berwarna paling cocok.',
    goldPlan: {
      Title: 'Ulasan kencan',
      Title2: 'Lihat kesan kencan dengannya',
      Button: 'Lihat paket Gold',
      Caption: 'Anggota Gold dan VIP bisa melihat cerita setelah kencan.',
    },
  },
  coinModal: {
    QuorelPlusLink: 'Gratis dengan quorel plus',
    Caption1: 'Bagaimana kencan dengannya?',
    Caption3: 'Lihat selama sebulan. Perlu 5 poin.',
    Submit: 'Pakai 5 poin',
    GotoProfile: 'Profilku',
    Caption2: 'Bayar sekali saja. Tidak diperpanjang otomatis.',
  },
};
