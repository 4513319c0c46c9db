export default {
  searchResult: {
    Title: 'Nobody found',
    Caption: 'Try changing your filters to meet more people.',
    Button: 'Change filters',
  },
  genre: {
    Title: 'Nobody has added this tag yet',
  },
};
