/**
 * English texts for the low-points prompt and the alert asking for a card. The threshold and the
 * top-up, both 30, are written into HelpText as plain words.
 */
export default {
  Title: 'You’re running low on points',
  PointPassMode: 'Point pass mode',
  Help: 'About point pass mode',
  HelpText: 'When you have 30 points or fewer, 30 more are charged to your registered card.',
  Point: 'pt',
  Detail: 'See other ways to buy',
  CreditCardRegistrationAlert: {
    title: 'Please register a card',
    message: 'Point pass mode needs a credit card. You can register one now.',
    cancel: 'Cancel',
    next: 'Register',
  },
};
