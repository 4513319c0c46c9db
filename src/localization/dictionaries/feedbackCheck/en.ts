/**
 * English text for what members said about their dates, with an explanation and two ways to unlock
 * it. The wording assumes who is reading: goldPlan speaks of “her” and coinModal of “him”. The
 * price of 5 points stands in both Caption3 and Submit, so change them together.
 */
export default {
  TabTitle: 'Dates',
  Title: 'How dates went',
  Caption: 'Told by members after their dates.',
  modal: {
    TitleCaption: 'Told after real dates',
    Title: 'Date feedback',
    Caption: 'After a date, members tell us how it was. Their answers show what to expect.',
    Beta: 'This is new and may still change.',
    Title2: 'How to read it',
    Caption2: 'The nearer the mark is to an answer, the more members chose it. Highlighted answers fit best.',
    goldPlan: {
      Title: 'Date feedback',
      Title2: 'See how dates with her went',
      Button: 'See the Gold plan',
      Caption: 'Gold and VIP members see what others told after their dates.',
    },
  },
  coinModal: {
    QuorelPlusLink: 'Free with quorel plus',
    Caption1: 'How were dates with him?',
    Caption3: 'See it for a month. It takes 5 points.',
    Submit: 'Use 5 points',
    GotoProfile: 'My profile',
    Caption2: 'You pay once. Nothing renews by itself.',
  },
};
