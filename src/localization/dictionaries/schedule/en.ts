/**
 * English texts that follow a date from offer to outcome. One member proposes numbered times under
 * post, and the match takes one or declines them all under choose. Under detail, calling off needs
 * two steps: requestCancel is worded for the member who asked, requestedCancel for the one who
 * must agree, and the date stands in between. The toasts keep that difference, since Cancel
 * reports that the match has been asked and AcceptCancel that the date is off. {{count}} is the
 * option number, so 2 turns ItemTitle into "Option 2"; Clear carries the same marker so that both
 * name the same option.
 */
export default {
  title: {
    Post: 'Your date',
  },
  tabBar: {
    Future: 'Upcoming',
    Past: 'Past',
  },
  Passed: 'Over',
  gone: {
    Title: 'This date is no longer here',
  },
  post: {
    Title: 'When can you meet?',
    UpdateTitle: 'Change your times',
    SubTitle: 'Offer times that suit you. Your match chooses one.',
    ItemTitle: 'Option {{count}}',
    Date: 'Day',
    Time: 'Time',
    Clear: 'Clear option {{count}}',
    Fewer: 'One option fewer',
    More: 'One more option',
    Help: 'How it works',
    NoTimeLeft: 'No time left today. Choose another day.',
    Submit: 'Send these times',
    DeleteSubmit: 'Take back',
    EditSubmit: 'Send changes',
    alert: {
      Header: 'Take your offer back?',
      Body: 'Your match can no longer choose one of these times.',
      Confirm: 'Take back',
      Dismiss: 'Keep it',
    },
  },
  choose: {
    Title: 'Which time suits you?',
    ItemTitle: 'Option {{count}}',
    DeclineSubmit: 'None suits me',
    AcceptSubmit: 'Meet then',
    alert: {
      Header: 'Decline all these times?',
      Body: 'Your match is told that none suits you. You can offer other times afterwards.',
      Confirm: 'Decline',
      Dismiss: 'Back',
    },
  },
  detail: {
    scheduled: {
      Title: 'Your date is set!',
      Submit: 'Ask to call it off',
    },
    requestCancel: {
      Title: 'You asked to call this date off',
      Submit: 'Close',
    },
    requestedCancel: {
      Title: 'Your match asks to call this date off',
      Submit: 'Agree to call it off',
    },
    invalid: {
      Title: 'This date is no longer planned',
      Submit: 'Close',
    },
    cancelNote: {
      Title: 'Calling a date off',
      Body: 'It takes both of you: the date stands until the other one agrees.',
    },
    alert: {
      Header: 'Ask to call this date off?',
      Body: 'The date stands until your match agrees.',
      Confirm: 'Ask',
      Dismiss: 'Keep the date',
    },
  },
  completionToast: {
    Offer: 'Sent',
    Accept: 'Your date is set',
    Decline: 'Declined',
    Delete: 'Taken back',
    Edit: 'Changes sent',
    Cancel: 'Your match has been asked',
    AcceptCancel: 'The date is called off',
  },
};
