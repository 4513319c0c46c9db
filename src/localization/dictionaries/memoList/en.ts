/**
 * English texts for the list of notes; BodyPlaceholder stands for an empty note.
 */
export default {
  Title: 'Notes',
  All: 'All',
  BodyPlaceholder: 'Nothing written yet',
};
