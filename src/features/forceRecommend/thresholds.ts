/** With fewer members on the first page, newcomers go straight to the home. */
export const minimumNumberOfDisplayNeedLike = 5;
/** So many free likes open the way to the home. */
export const minimumNumberOfNeedLikeForMale = 3;
export const minimumNumberOfNeedLikeForFemale = 3;
