/**
 * Portuguese texts that introduce broadcasting; RemainCashCaption is worded as a balance.
 */
export default {
  ScreenHeaderName: 'Entrar ao vivo',
  RemainCashCaption: 'Saldo',
  Pending: 'A caminho',
  Press: 'Entre ao vivo com um toque',
  Gifts: 'Presentes viram dinheiro',
  Staff: 'Nossa equipe cuida de você',
};
