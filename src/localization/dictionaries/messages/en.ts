/**
 * English texts for the chat screen: search, tabs, one message to many matches, and help on
 * calling. The help is split by the sex of the reader, not of the person called: the male branch
 * says "her voice" and explains coins, the female branch says "his voice" and promises free calls.
 */
export default {
  Search: 'Search messages',
  SentPhoto: 'You sent a photo',
  NoResponse: 'No answer',
  SearchResultCount: '{{count}} messages found',
  tab: {
    Matching: 'Matches',
    Interacting: 'Chats',
    Unread: 'Unread',
    NoReply: 'To answer',
  },
  bulkSendMessage: {
    InBulk: 'Message all',
    ScreenHeaderName: 'Message new matches',
    Caption: 'Send the same message to all the matches\nyou haven’t talked to yet',
    Placeholder: 'Write a message',
    SendButtonTitle: 'Send',
    SendSucceeded: 'Sent',
  },
  callableUserHelp: {
    male: {
      Title1: 'Hear her voice',
      Title2: 'Talk first',
      Description1: 'These are your matches who take calls right now.',
      Description2:
        'Tap a photo to see how long your coins last, then call. Coins are only used once you are connected.',
    },
    female: {
      Title1: 'Hear his voice',
      Title2: 'Talk first',
      Description1: 'These are your matches who take calls right now.',
      Description2: 'Tap a photo to call. It is free for women, and nobody sees your phone number.',
    },
  },
};
