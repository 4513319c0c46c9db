/**
 * English texts of the private note form; {{count}} is the limit in BodyPlaceholder but the
 * characters left in WordsRemaining.
 */
export default {
  CategoryTitle: 'Category',
  SelectPlaceholder: 'Choose one',
  SelectMenuTitle: 'Choose a category',
  BodyTitle: 'Note',
  BodyPlaceholder: 'Up to {{count}} characters',
  WordsRemaining: '{{count}} characters left',
  Description: 'Only you can read your notes.',
  Saved: 'Saved',
  Deleted: 'Deleted',
};
