/**
 * English button labels for a pop-up: leave, accept or clear the choice.
 */
export default {
  Cancel: 'Cancel',
  Done: 'Done',
  Reset: 'Reset',
};
