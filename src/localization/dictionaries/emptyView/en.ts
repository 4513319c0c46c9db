/**
 * Words in English what a list shows when it has nothing to show, separating a failed load from a
 * true absence of entries. Each entry has a Title, but Caption and Button are optional: mission,
 * genre, note and movies have the title alone, so a reader of these texts must cope with the
 * others being absent. failed.More packs the problem and the invitation to retry into one line,
 * unlike the full failed view. meetUpOnlyOwner is for a list that isn't empty but contains just
 * the member's own post. Curly apostrophes let the strings stay in single quotes without escapes.
 */
export default {
  /** Of any list that didn’t arrive. */
  failed: {
    Title: 'This couldn’t be loaded',
    Caption: 'Please try again in a moment.',
    Button: 'Try again',
    More: 'More couldn’t be loaded. Try again',
  },
  searchResult: {
    Title: 'Nobody found',
    Caption: 'Try changing your filters to meet more people.',
    Button: 'Change filters',
  },
  mission: {
    Title: 'No missions right now',
  },
  genre: {
    Title: 'Nobody has added this tag yet',
  },
  message: {
    matching: {
      Title: 'No new matches',
      Caption: 'Like someone you’re curious about, and a match may follow.',
    },
    messaging: {
      Title: 'No messages yet',
      Caption: 'Say hello to one of your matches.',
    },
    unread: {
      Title: 'Nothing unread',
      Caption: 'You’ve read everything you got.',
    },
    unanswered: {
      Title: 'Nobody waits for you',
      Caption: 'You’ve answered everyone who wrote.',
    },
    freeWord: {
      Title: 'Nothing found',
      Caption: 'Try another word.',
      Button: 'Find someone',
    },
  },
  toYou: {
    Title: 'No likes yet',
    Caption: 'Like someone first: many like back.',
    Button: 'Find someone',
  },
  skip: {
    Title: 'Nobody skipped',
    Caption: 'Likes that you skip wait for you here.',
  },
  fromYou: {
    Title: 'You haven’t liked anyone yet',
    Caption: 'A like is the first step to a match.',
    Button: 'Find someone',
  },
  favorite: {
    Title: 'No favorites here yet',
    Caption: 'Keep someone you’re curious about: open the menu on their profile.',
  },
  visitor: {
    Title: 'No visitors yet',
    Caption: 'Look at other profiles: many will look at yours.',
    Button: 'Find someone',
  },
  forceLike: {
    Title: 'No suggestions right now',
    Caption: 'New ones come every day.',
  },
  withdrawal: {
    Title: 'Nobody has left',
    Caption: 'Matches who leave quorel are kept here with your messages.',
  },
  notification: {
    Title: 'No notices yet',
    Caption: 'News from quorel will appear here.',
  },
  note: {
    Title: 'No notes yet',
  },
  messageHiddenUsers: {
    Title: 'Nobody is hidden',
    Caption: 'Chats that you hide from your list wait for you here.',
  },
  dailyLikeRecommend: {
    Title: 'No suggestions yet today',
    Caption: 'New ones come every day.',
    Button: 'Find members',
  },
  blockList: {
    Title: 'You have blocked nobody',
    Caption: 'Members whom you block appear here.',
  },
  blockPhoneList: {
    Title: 'No blocked phone numbers',
    Caption: 'Numbers that you block appear here.',
  },
  liveList: { Title: 'Nobody is live right now', Caption: 'We’ll tell you when somebody starts.' },
  movies: { Title: 'No videos yet' },
  meetUp: { Title: 'No posts right now', Caption: 'New ones come every day. Filters may hide some.' },
  meetUpOnlyOwner: {
    Title: 'Only your post is here so far',
    Caption: 'Others will follow. Look in again later.',
  },
  appointment: {
    Title: 'No dates yet',
    Caption: 'Arrange one in the chat with a match.',
    Button: 'Go to Talk',
  },
};
