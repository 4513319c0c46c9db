/** Browsers have no number pad, and Japanese keyboards write wide digits. */
export const digitsOf = (text: string): string => text.normalize('NFKC').replace(/\D/g, '');
