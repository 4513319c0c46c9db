/**
 * Labels the cash-out button in Japanese as an exchange for cash.
 */
export default {
  ButtonTitle: 'キャッシュ交換',
};
