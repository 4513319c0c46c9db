/**
 * Words the daily picks in Portuguese. Titles break at \n to fill two lines, and count 5 in Show
 * gives "Ver mais 5", a number of additional people.
 */
export default {
  ButtonTitle: 'Destaques\nde hoje',
  Skip: 'Pular',
  Position: '{{count}} de {{max}}',
  openNextPhaseAlert: {
    Title: 'Quer ver mais pessoas?',
    Caption: 'Veja mais pessoas por {{point}} pontos.',
    Show: 'Ver mais {{count}}',
  },
  footerMenuButton: {
    Title: 'Curtidas\nde hoje',
    FreeLike: 'Uma a uma',
    AllLike: 'De uma vez',
    limitAlert: {
      Title: 'Por hoje é só. Até amanhã!',
    },
  },
};
