/**
 * Holds string keys equal to their values; `as const` keeps them as literal types.
 */
export const TestId = {
  MyPageScrollWrapper: 'MyPageScrollWrapper',
  MyProfile: 'MyProfile',
  PrivateModeIcon: 'PrivateModeIcon',
  MyPurchaseStatus: 'MyPurchaseStatus',
  RemainLikeLabel: 'RemainLikeLabel',
  RemainPointLabel: 'RemainPointLabel',
  StatusLabel: 'StatusLabel',
} as const;
