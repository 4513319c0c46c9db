/**
 * Words the English daily suggestions; "3 selected" needs no plural form.
 */
export default {
  ScreenHeaderName: 'Today’s suggestions',
  SelectedCount: '{{count}} selected',
  LikeButton: 'Like all for free',
  Select: 'Choose {{name}}',
  Completion: 'Your likes\nare sent',
};
