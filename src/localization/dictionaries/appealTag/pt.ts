/**
 * Portuguese texts for choosing the tags on one's profile.
 */
export default {
  SettingTitle: 'Escolha suas tags',
  Caption: 'As tags do seu perfil ajudam quem tem os mesmos gostos a encontrar você.',
  Add: '+ Adicionar',
  Added: 'Adicionada',
  Request: 'Sugerir uma nova tag',
};
