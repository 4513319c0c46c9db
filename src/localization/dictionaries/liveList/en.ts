export default {
  RemainCoin: 'Your coins',
};
