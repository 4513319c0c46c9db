/**
 * English texts for choosing the tags on one's profile.
 */
export default {
  SettingTitle: 'Choose your tags',
  Caption: 'Tags on your profile help people who like the same things find you.',
  Add: '+ Add',
  Added: 'Added',
  Request: 'Suggest a new tag',
};
