import { Refusal } from '../core/reply.ts';
import type { World } from '../world/world.ts';

export interface Upload {
  type: string;
  bytes: Buffer;
}

const largest = 15_000_000;
const largestMovie = 200_000_000;

/** A movie that phones and browsers make: MP4 and QuickTime name themselves after four bytes, WebM at once. */
export function readMovie(address: string): Upload {
  const match = /^data:video\/[\w.+-]+;base64,(.*)$/s.exec(address);
  const bytes = Buffer.from(match?.[1] ?? '', 'base64');
  if (bytes.length > largestMovie) throw new Refusal('movieTooLarge');
  if (bytes.toString('latin1', 4, 8) === 'ftyp') return { type: 'video/mp4', bytes };
  if (bytes.toString('hex', 0, 4) === '1a45dfa3') return { type: 'video/webm', bytes };
  throw new Refusal('notAMovie');
}

/** The bytes behind a data address, when they begin as a picture does. */
export function readPicture(address: string): Upload {
  const match = /^data:image\/[\w.+-]+;base64,(.*)$/s.exec(address);
  const bytes = Buffer.from(match?.[1] ?? '', 'base64');
  if (bytes.length > largest) throw new Refusal('pictureTooLarge');
  const start = bytes.toString('latin1', 0, 12);
  if (start.startsWith('\xff\xd8\xff')) return { type: 'image/jpeg', bytes };
  if (start.startsWith('\x89PNG')) return { type: 'image/png', bytes };
  if (/^RIFF.{4}WEBP$/s.test(start)) return { type: 'image/webp', bytes };
  throw new Refusal('notAPicture');
}

/** Keeps a photo that one member sends to another; gives the path under which it is handed out. */
export function keepPhoto({ sentPhotos }: World, photo: Upload): string {
  const path = `/pictures/sent/${sentPhotos.size + 1}.jpg`;
  sentPhotos.set(path, photo);
  return path;
}
