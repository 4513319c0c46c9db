/**
 * English title for the step that asks where to meet.
 */
export default {
  SelectPrefecturesTitle: 'Choose where to meet',
};
