/**
 * Japanese texts for the note list, with すべて as the unfiltered choice.
 */
export default {
  Title: 'メモ',
  All: 'すべて',
  BodyPlaceholder: 'まだ何も書かれていません',
};
