/**
 * English labels for posting a call for a date right away: place, kind of date, budget, a
 * hide-from-matches option and the completion message.
 */
export default {
  ScreenHeaderName: 'I need to see you now',
  Area: 'Where we want to meet',
  Overview: 'What kind of date?',
  Budget: 'Date Budget',
  HideMatch: 'Recruitment is not displayed to the partner with whom you are matching',
  PostCompletedTitle: 'Recruitment has been completed',
  PostCompletedDetail:
    'When a message is received in response to a call, it will be displayed on the message list screen',
};
