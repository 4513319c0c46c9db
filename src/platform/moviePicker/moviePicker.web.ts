import { chooseFile, toBase64 } from '../imagePicker/chooseFile';
import type { MoviePicker, PickedMovie } from './contract';

/** In seconds. Browsers know it only of movies that they can play, and not of some that they recorded. */
const durationOf = (file: File) =>
  new Promise<number | undefined>((resolve) => {
    const player = document.createElement('video');
    const end = (duration?: number) => {
      URL.revokeObjectURL(player.src);
      resolve(duration !== undefined && Number.isFinite(duration) ? duration : undefined);
    };
    player.preload = 'metadata';
    player.onloadedmetadata = () => end(player.duration);
    player.onerror = () => end();
    player.src = URL.createObjectURL(file);
  });

/** Of which each gives whole letters of base64. */
const pieceSize = 3 * 1024 * 1024;

async function pick(capture?: string): Promise<PickedMovie> {
  const file = await chooseFile('video/*', capture);
  return {
    mime: file.type || 'video/mp4',
    size: file.size,
    duration: await durationOf(file),
    async read(take) {
      for (let position = 0; position < file.size; position += pieceSize) {
        await take(await toBase64(file.slice(position, position + pieceSize)));
      }
    },
  };
}

export const moviePicker: MoviePicker = {
  openLibrary: () => pick(),
  openCamera: () => pick('user'),
};
