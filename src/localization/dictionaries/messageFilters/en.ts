/**
 * English labels for filtering matches and chats, plus the alerts shown when a filter needs a
 * higher membership. Gold has two alerts: a free user is told to become a paid member first, while
 * a paying user just reads what Gold adds. Close and SeeDetail sit beside the alerts, not inside
 * one.
 */
export default {
  MeetToday: 'Free today',
  Online: 'Online',
  Age: 'Age',
  LivesIn: 'Lives in',
  AnnualIncome: 'Annual income',
  Height: 'Height',
  BodyShape: 'Body shape',
  Occupation: 'Occupation',
  LastLogin: 'Last login',
  RequestsUntilYouMeet: 'Before meeting',
  DrinkingHabit: 'Drinking',
  SmokingHabit: 'Smoking',
  Children: 'Children',
  modal: {
    Title: 'Filter your chats',
  },
  alert: {
    quorelPlusOnly: {
      Title: 'For quorel plus members',
      Message: 'With quorel plus you can filter your matches and chats by more than their age.',
    },
    goldOnlyForFreeUser: {
      Title: 'For Gold members',
      Message:
        'Become a paid member first: Gold members can filter their matches and chats by more than their age.',
    },
    goldOnlyForPaidUser: {
      Title: 'For Gold members',
      Message: 'With Gold you can filter your matches and chats by more than their age.',
    },
    Close: 'Close',
    SeeDetail: 'See more',
  },
};
