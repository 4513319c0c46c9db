/**
 * Indonesian texts for the note list, including the line for an empty note.
 */
export default {
  Title: 'Catatan',
  All: 'Semua',
  BodyPlaceholder: 'Belum ada isinya',
};
