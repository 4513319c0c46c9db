import { Refusal } from '../core/reply.ts';

export interface Upload {
  type: string;
  bytes: Buffer;
}

const largest = 15_000_000;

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
