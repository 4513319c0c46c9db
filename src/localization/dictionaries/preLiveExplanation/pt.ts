export default {
  RemainCashCaption: 'Saldo',
};
