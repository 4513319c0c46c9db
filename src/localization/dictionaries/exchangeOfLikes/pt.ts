/**
 * Portuguese text for turning points into likes. In successAlert, before and after are balances,
 * not the amount bought: going from 2 to 5 reads “Curtidas restantes: 2 → 5”.
 */
export default {
  ScreenHeaderName: 'Trocar por curtidas',
  BodyTitle: 'Troque pontos por curtidas',
  BodyMessage: 'Um ponto vale uma curtida.',
  Points: 'Pontos',
  Likes: 'Curtidas',
  PointsLog: 'Histórico de pontos',
  LikeCount: '{{likeCount}} curtidas',
  Exchangewith: '{{pointNum}} pontos',
  AlertText: 'Trocar {{num}} pontos por {{num}} curtidas?',
  successAlert: {
    Title: 'Você tem novas curtidas',
    Body: 'Curtidas restantes: {{before}} → {{after}}',
  },
  Footer: 'Curtidas não podem voltar a ser pontos.',
  TermOfUse: 'Termos de uso',
  PrivacyPolicy: 'Política de privacidade',
};
