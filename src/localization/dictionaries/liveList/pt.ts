export default {
  RemainCoin: 'Suas moedas',
};
