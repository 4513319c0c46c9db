/**
 * Portuguese texts for missions; with 3 as {{date}}, it reads "Dias restantes: 3".
 */
export default {
  ScreenHeaderName: 'Missões',
  Cleared: 'concluída',
  RemainDate: 'Dias restantes: {{date}}',
  Challenge: 'Começar',
  Detail: 'Detalhes',
};
