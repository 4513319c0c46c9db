/** The likes that cost nothing, by what offers them. */
export const RelationType = {
  ForceRelation: 'force_relation',
  TodayRecommend: 'today_recommend',
  DailyPickup: 'daily_pickup',
  DailyLikeRecommend: 'daily_like_recommend',
} as const;
export type RelationType = (typeof RelationType)[keyof typeof RelationType];
