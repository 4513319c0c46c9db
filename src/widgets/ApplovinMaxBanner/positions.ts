import { AccessFrom } from '@/routes/billingPages';

/** Where a banner stands. */
export const PositionType = {
  UserList: 'UserList',
  BulletinBoard: 'BulletinBoard',
  LikeList: 'LikeList',
  Invite: 'Invite',
} as const;
export type PositionType = (typeof PositionType)[keyof typeof PositionType];

/** Tells the service which banner led a member to a plan. */
export const accessFromOf: Record<PositionType, AccessFrom> = {
  UserList: AccessFrom.ApplovinUserList,
  BulletinBoard: AccessFrom.ApplovinBulletinBoard,
  LikeList: AccessFrom.ApplovinIncommingRelation,
  Invite: AccessFrom.ApplovinFriendIntroduction,
};
