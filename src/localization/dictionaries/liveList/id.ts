export default {
  RemainCoin: 'Koin kamu',
};
