/**
 * English texts for missions; {{date}} takes a number of days, not a date.
 */
export default {
  ScreenHeaderName: 'Missions',
  Cleared: 'done',
  RemainDate: 'Days left: {{date}}',
  Challenge: 'Go',
  Detail: 'Details',
};
