/**
 * Indonesian prompt to pay for continuing a chat; {{userName}} ends the sentence.
 */
export default {
  modal: {
    Description: 'Jadi anggota berbayar untuk terus mengobrol dengan {{userName}}',
    DetailButtonTitle: 'Lihat paket',
  },
};
