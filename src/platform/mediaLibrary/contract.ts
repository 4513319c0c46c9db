/** Puts the picture at this address among the member's own photos. Never fails: false means not saved. */
export type SavePicture = (address: string) => Promise<boolean>;
