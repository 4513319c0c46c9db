/**
 * Holds the English alert that asks the user to end screen recording or mirroring before going on.
 */
export default {
  alert: 'Please stop recording or mirroring the screen to go on.',
};
