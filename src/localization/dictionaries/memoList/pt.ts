/**
 * Portuguese texts for the note list; "Todas" is feminine to agree with "Notas".
 */
export default {
  Title: 'Notas',
  All: 'Todas',
  BodyPlaceholder: 'Ainda sem texto',
};
