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
    InBulk: 'To many',
    ScreenHeaderName: 'Message to many',
    Caption: 'Send the same message to all the matches\nyou haven’t talked to yet',
    Placeholder: 'Write a message',
    SendButtonTitle: 'Send',
    SendSucceeded: 'Sent',
  },
};
