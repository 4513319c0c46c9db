/*
 * Replaces the file system by a map from address to text, and checks that the body's file holds
 * just its own pieces and is gone after a release or a failure.
 */
import { buildBody } from './largeBody';

const mockFiles = new Map<string, string>();
jest.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  deleteAsync: async (uri: string) => void mockFiles.delete(uri),
  writeAsStringAsync: async (uri: string, text: string, { append }: { append: boolean }) =>
    void mockFiles.set(uri, (append ? (mockFiles.get(uri) ?? '') : '') + text),
}));

it('collects the pieces in a file that goes with the request', async () => {
  // Pieces are appended, so without the deletion at the start the file would read `left behindone
  // two`.
  mockFiles.set('file:///cache/upload', 'left behind');
  const { data, release } = await buildBody(async (take) => {
    await take('one ');
    await take('two');
  });
  expect(mockFiles.get((data as { uri: string }).uri)).toBe('one two');
  release();
  expect(mockFiles.size).toBe(0);
});

it('leaves no half file behind', async () => {
  const broken = buildBody(async (take) => {
    await take('one');
    // Fails after a piece has been written, so there is a file to remove.
    throw new Error('Unreadable');
  });
  await expect(broken).rejects.toThrow('Unreadable');
  expect(mockFiles.size).toBe(0);
});
