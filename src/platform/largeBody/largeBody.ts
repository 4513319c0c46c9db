import { cacheDirectory, deleteAsync, writeAsStringAsync } from 'expo-file-system/legacy';

import type { BuildBody } from './contract';

const uri = `${cacheDirectory}upload`;
const drop = () => deleteAsync(uri, { idempotent: true });

/** The phone sends it from a file, and reads it bit by bit. One is sent at a time. */
export const buildBody: BuildBody = async (pieces) => {
  // One that was still there when the client was closed.
  await drop();
  try {
    await pieces((piece) => writeAsStringAsync(uri, piece, { append: true }));
  } catch (error) {
    await drop();
    throw error;
  }
  return { data: { uri }, release: () => void drop().catch(() => undefined) };
};
