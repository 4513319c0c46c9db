import type { SavePicture } from './contract';

/** A browser's place for what a member saves is the folder of its downloads. */
export const savePicture: SavePicture = async (address) => {
  try {
    const response = await fetch(address);
    const picture = await response.blob();
    if (!response.ok || !picture.type.startsWith('image/')) return false;
    const link = document.createElement('a');
    link.href = URL.createObjectURL(picture);
    link.download = `quorel-${Date.now()}.${picture.type.slice('image/'.length).replace(/\+.*|^jpeg$/, (end) => (end === 'jpeg' ? 'jpg' : ''))}`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
    return true;
  } catch {
    return false;
  }
};
