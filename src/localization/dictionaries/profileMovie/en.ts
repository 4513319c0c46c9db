export default {
  getProfileMovieAlert: {
    Title: 'Watch this video?',
    NextTitle: 'Watch the next video?',
    PrevTitle: 'Watch the previous video?',
    Message: 'It takes {{pointNum}} points, once.',
    Submit: 'Watch',
    CheckPlan: 'See plans without points',
    Close: 'Close',
  },
  Next: 'Next video',
  Previous: 'Previous video',
  Unplayable: 'This video can’t be played right now.',
};
