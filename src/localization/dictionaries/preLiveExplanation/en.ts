export default {
  ScreenHeaderName: 'Go live',
  RemainCashCaption: 'Cash',
  Pending: 'On its way',
};
