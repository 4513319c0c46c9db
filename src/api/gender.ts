export const Gender = { Woman: 'female', Man: 'male' } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];
