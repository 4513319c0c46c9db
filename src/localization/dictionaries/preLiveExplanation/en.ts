/**
 * English texts that introduce broadcasting and show the cash earned or pending.
 */
export default {
  ScreenHeaderName: 'Go live',
  RemainCashCaption: 'Cash',
  Pending: 'On its way',
  Press: 'Go live with one press',
  Gifts: 'Gifts turn into cash',
  Staff: 'Our staff watch over you',
};
