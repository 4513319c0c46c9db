export default {
  RemainCashCaption: 'Cash',
};
