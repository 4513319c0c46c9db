/**
 * Indonesian texts for visitors; the button likes everyone, not one person.
 */
export default {
  Title: 'Mereka melihat profilmu',
  Button: 'Like semuanya',
};
