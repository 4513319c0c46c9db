/**
 * Portuguese texts for managing notices about lives: the empty list, the followed people and the
 * option that also covers those not followed.
 */
export default {
  ScreenHeaderName: 'Avisos de lives',
  UserEmptyTitle: 'Você ainda não segue ninguém',
  UserEmptyDescription: 'Abra o menu de um perfil, e avisaremos quando ela estiver ao vivo.',
  UserList: 'Encontrar alguém',
  RegisteredUser: 'Você recebe avisos delas',
  AllowAllNotifications: 'Avise de todas as lives',
  AllowAllNotificationsDescription: 'Também de quem você não segue.',
  UnsubscribeNotification: 'Desligar avisos',
};
