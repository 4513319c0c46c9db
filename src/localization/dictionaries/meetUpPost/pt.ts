/**
 * Portuguese title for picking the place of a meeting.
 */
export default {
  SelectPrefecturesTitle: 'Escolha onde se encontrar',
};
