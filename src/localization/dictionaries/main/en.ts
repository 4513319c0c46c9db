/**
 * English labels for the main navigation, split into bottom-level tab names and the actions in the
 * header.
 */
export default {
  tab: {
    Home: 'Home',
    Post: 'Post',
    Like: 'Like!',
    Talk: 'Talk',
    ReferFriend: 'Refer Friend',
    MyPage: 'My Page',
    List: 'List',
  },
  header: {
    Boost: 'Boost',
    LiveRanking: 'Live ranking',
    Notification: 'Notices',
    Help: 'Help',
    Settings: 'Settings',
    Filter: 'Filter',
    Skipped: 'Skipped members',
  },
};
