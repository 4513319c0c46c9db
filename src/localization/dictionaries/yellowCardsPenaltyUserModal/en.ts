/**
 * English warning about a reported member, with a way to hide it.
 */
export default {
  Title: 'This member was warned',
  Message: 'Others reported this member. Be careful, and never send money.',
  SeeMore: 'What this means',
  DontShowAgain: "Don't show again",
};
