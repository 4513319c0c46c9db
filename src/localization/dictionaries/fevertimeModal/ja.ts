/**
 * Japanese close buttons, with separate wording for a comeback.
 */
export default {
  ComebackCloseButton: 'さっそくお相手を探す',
  CloseButton: 'さっそくいいね！する',
};
