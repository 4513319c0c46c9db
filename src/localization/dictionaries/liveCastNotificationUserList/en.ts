/**
 * English texts for managing notices about casters going live, including the empty list and the
 * option to hear of lives by casters not followed.
 */
export default {
  ScreenHeaderName: 'Live notices',
  UserEmptyTitle: 'You follow nobody yet',
  UserEmptyDescription: 'Open a profile’s menu, and we’ll tell you when she is live.',
  UserList: 'Find somebody',
  RegisteredUser: 'You hear when they are live',
  AllowAllNotifications: 'Tell me of every live',
  AllowAllNotificationsDescription: 'Also of casters whom you don’t follow.',
  UnsubscribeNotification: 'Stop notices',
};
