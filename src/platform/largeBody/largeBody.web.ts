import type { BuildBody } from './contract';

/** Browsers keep blobs outside the page's own memory. */
export const buildBody: BuildBody = async (pieces) => {
  const blobs: Blob[] = [];
  await pieces((piece) => void blobs.push(new Blob([piece])));
  return { data: new Blob(blobs), release: () => undefined };
};
