/**
 * English texts for watching profile videos with points and for rejecting an upload. The alert
 * title depends on direction: this, next or previous video. 180 MB and 10 seconds are plain text,
 * unlike {{pointNum}}.
 */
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
  fileSizeErrorAlert: {
    Message: 'This video is too large. Please choose one of up to 180 MB.',
  },
  durationErrorAlert: {
    Message: 'This video is too long. Please choose one of up to 10 seconds.',
  },
};
