/**
 * Indonesian texts for managing notices about lives: the empty list, the followed people and the
 * option that also covers hosts not followed.
 */
export default {
  ScreenHeaderName: 'Kabar live',
  UserEmptyTitle: 'Kamu belum mengikuti siapa pun',
  UserEmptyDescription: 'Buka menu di profilnya, dan kami kabari saat dia live.',
  UserList: 'Cari seseorang',
  RegisteredUser: 'Kamu dikabari saat mereka live',
  AllowAllNotifications: 'Kabari semua live',
  AllowAllNotificationsDescription: 'Juga dari host yang tidak kamu ikuti.',
  UnsubscribeNotification: 'Matikan kabar',
};
