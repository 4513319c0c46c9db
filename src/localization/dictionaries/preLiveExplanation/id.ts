export default {
  RemainCashCaption: 'Uang tunai',
};
