/** Where the service places advertisements of its own. */
export const AdvType = {
  UserList: 'user_list',
  Boost: 'user_boost',
  Banner: 'banner',
  UserListHeader: 'user_list_header',
  MessageListHeader: 'message_list_header',
} as const;
export type AdvType = (typeof AdvType)[keyof typeof AdvType];
