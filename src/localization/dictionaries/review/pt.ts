/**
 * Portuguese texts for rating a date, from question to thanks; {{name}} follows "com" without an
 * article, so the sentence works for a name of either gender.
 */
export default {
  FirstReviewTitle: 'Como foi o encontro com {{name}}?',
  SubTitle: 'Bastam alguns toques.',
  RequiredItem: '* Obrigatório',
  Reset: 'Limpar',
  Submit: 'Enviar',
  ConfirmTitle: 'Enviar suas respostas?',
  ConfirmMessage: 'Elas ajudam todos a ter bons encontros.',
  Reviewed: 'Obrigado!',
};
