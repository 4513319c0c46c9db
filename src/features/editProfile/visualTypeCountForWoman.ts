/** How many types of appearance a woman may call her own. */
export const VisualTypeCountForWoman = 3;
