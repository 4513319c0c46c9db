/**
 * English texts for the member results: names of the orderings, the Gold-only notice and load
 * failures. The notice has one Title and three messages, a general one plus one each for new
 * arrivals and login order. In failed, More holds both the problem and the retry prompt in one
 * string.
 */
export default {
  ScreenHeaderName: 'quorel',
  SearchResultWomanRecommended: 'Recommended',
  SearchResultWomanNewUsers: 'New Users',
  SearchResultWomanNewestLogin: 'Newest Login',
  SearchResultManGoldVip: 'GOLD & VIP',
  badges: {
    goldMemberBadge: 'Gold only',
  },
  alertGoldMemberOnly: {
    Title: 'This feature is for Gold members only.',
    Message: 'To become a Gold member, you must become a paid member.',
    MessageForNewUsers: 'You must be a Gold member to see the new arrivals in order.',
    MessageForNewestLogin: 'You must be a Gold member to see the login order.',
    Close: 'Close',
    ShowDetail: 'See details',
  },
  DisplaySwitching: 'Display Switching',
  SearchByMovie: 'Search by video',
  SearchByList: 'Search by list',
  failed: {
    Title: 'Members couldn’t be loaded',
    Caption: 'Please try again in a moment.',
    Button: 'Try again',
    More: 'More members couldn’t be loaded. Try again',
  },
};
