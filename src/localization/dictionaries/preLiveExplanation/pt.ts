export default {
  ScreenHeaderName: 'Entrar ao vivo',
  RemainCashCaption: 'Saldo',
  Pending: 'A caminho',
};
