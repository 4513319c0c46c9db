/**
 * Indonesian texts that introduce broadcasting; Pending describes cash still being processed.
 */
export default {
  ScreenHeaderName: 'Mulai live',
  RemainCashCaption: 'Uang tunai',
  Pending: 'Dalam proses',
  Press: 'Mulai live cukup sekali tekan',
  Gifts: 'Hadiah berubah jadi uang tunai',
  Staff: 'Tim kami ikut menjagamu',
};
