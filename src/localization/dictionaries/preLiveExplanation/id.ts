export default {
  ScreenHeaderName: 'Mulai live',
  RemainCashCaption: 'Uang tunai',
  Pending: 'Dalam proses',
};
