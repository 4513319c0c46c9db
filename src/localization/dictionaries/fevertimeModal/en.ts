/**
 * English close buttons, with separate wording for a comeback.
 */
export default {
  ComebackCloseButton: 'Find someone to like',
  CloseButton: 'Start liking',
};
