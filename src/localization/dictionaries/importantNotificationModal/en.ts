/**
 * English wording for a prompt about an important notice and its list button.
 */
export default {
  Message: 'There’s something important to read',
  List: 'All notices',
};
