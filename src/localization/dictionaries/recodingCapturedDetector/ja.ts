/**
 * Holds the Japanese alert saying that ending screen recording or mirroring lets the user return
 * to the app.
 */
export default {
  alert: '画面の録画・ミラーリングを終了すると、quorelに戻れます。',
};
