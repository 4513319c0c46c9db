/**
 * Words the Portuguese daily suggestions, with feminine forms throughout for those chosen.
 */
export default {
  ScreenHeaderName: 'Sugestões de hoje',
  SelectedCount: '{{count}} selecionadas',
  LikeButton: 'Curtir todas de graça',
  Select: 'Escolher {{name}}',
  Completion: 'Curtidas\nenviadas',
};
