/**
 * Indonesian text for turning points into likes. One num fills both amounts in AlertText, which
 * holds only while one point buys one like, as BodyMessage says.
 */
export default {
  ScreenHeaderName: 'Tambah Like',
  BodyTitle: 'Tukar poin jadi like',
  BodyMessage: 'Satu poin untuk satu like.',
  Points: 'Poin',
  Likes: 'Sisa like',
  PointsLog: 'Riwayat poin',
  LikeCount: '{{likeCount}} like',
  Exchangewith: '{{pointNum}} poin',
  AlertText: 'Tukar {{num}} poin dengan {{num}} like?',
  successAlert: {
    Title: 'Like-mu bertambah',
    Body: 'Sisa like: {{before}} → {{after}}',
  },
  Footer: 'Like tidak bisa ditukar kembali menjadi poin.',
  TermOfUse: 'Ketentuan layanan',
  PrivacyPolicy: 'Kebijakan privasi',
};
