/**
 * Words the daily picks in English. The marker count has two meanings: in Position it is the place
 * reached, as in "3 of 10", and in Show the number still to come.
 */
export default {
  ButtonTitle: 'Today’s\npicks',
  Skip: 'Skip',
  Position: '{{count}} of {{max}}',
  openNextPhaseAlert: {
    Title: 'Would you like to see more?',
    Caption: 'See more members for {{point}} points.',
    Show: 'Show {{count}} more',
  },
  footerMenuButton: {
    Title: 'Today’s\nlikes',
    FreeLike: 'One by one',
    AllLike: 'All at once',
    limitAlert: {
      Title: 'That was all for today. See you tomorrow!',
    },
  },
};
