/**
 * Indonesian button labels for a pop-up, with Reset worded as setting again.
 */
export default {
  Cancel: 'Batal',
  Done: 'Selesai',
  Reset: 'Atur ulang',
};
