/**
 * English texts for received likes and messages: buttons, the match screen, time-period headings
 * and one sentence per message type. The double-brace names are placeholders that stay literal in
 * this object and are filled in elsewhere, so they must keep their spelling. With nickname "Aki",
 * messageType.like becomes "Aki sent you a Like".
 */
export default {
  ScreenHeaderName: 'Like!',
  buttons: {
    Next: 'Next',
    SendMessage: 'Send a message',
    Match: 'Match',
  },
  match: {
    DMText: 'We’ve released the talk.',
    DMSubText: 'You can send messages',
    MatchingText: "You've Matched",
    MatchingSubText: 'congratulations！',
    DontShowThisScreenAgainText: 'Do not display this screen again',
  },
  timePeriods: {
    lookAtMe: 'Look at me',
    thisWeek: 'This week',
    thisMonth: 'This month',
    past: 'Earlier',
    hourAgo: 'Within an hour',
    monthsAgo: '{{count}} months ago',
  },
  messageType: {
    like: '{{nickname}} sent you a Like',
    likeResponse: 'You’ve been matched with the {{nickname}} you’ve liked',
    lookAtMe: 'You’ve received a message from {{nickname}} via “Look at me".',
    wantedToMeet: '{{nickname}} messaged your post',
    directMessage: '{{nickname}} sent you a Direct message.',
  },
  messageHeader: {
    toYou: 'Message for you',
  },
  messageBody: {
    toYou: 'You’ve received a message',
  },
  skip: 'Skip',
};
