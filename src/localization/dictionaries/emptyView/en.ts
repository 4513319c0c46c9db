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
  genre: {
    Title: 'Nobody has added this tag yet',
  },
};
