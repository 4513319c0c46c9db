/** How the members of a folder stand, as the service spells it: who was added last comes first in `DESC`. */
export const FavoriteFolderOrder = { ASC: 'ASC', DESC: 'DESC' } as const;
export type FavoriteFolderOrder = (typeof FavoriteFolderOrder)[keyof typeof FavoriteFolderOrder];
