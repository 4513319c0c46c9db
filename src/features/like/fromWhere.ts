/** Where several members were liked at once, as the service counts it. */
export const LikeInSummaryFromWhere = { ForceLike: 0, PromotionModal: 1 } as const;
export type LikeInSummaryFromWhere = (typeof LikeInSummaryFromWhere)[keyof typeof LikeInSummaryFromWhere];
