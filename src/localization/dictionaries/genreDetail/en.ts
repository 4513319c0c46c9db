/**
 * English tag text; needPoints 10 puts “(10pt)” on openWithTap's second line.
 */
export default {
  leaveGroup: 'Remove this tag',
  participated: 'Tag added',
  withdrawn: 'Tag removed',
  joinGenre: '+ Add this tag',
  joinedGenre: 'Added',
  openWithTap: 'Tap to open\n({{needPoints}}pt)',
};
