export default {
  getProfileMovieAlert: {
    Title: 'Watch this video?',
    Message: 'It takes {{pointNum}} points, once.',
    Submit: 'Watch',
    CheckPlan: 'See plans without points',
    Close: 'Close',
  },
};
