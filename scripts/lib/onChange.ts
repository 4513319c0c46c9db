import { existsSync, type FSWatcher, readdirSync, watch } from 'node:fs';
import { join } from 'node:path';

const quietMs = 300;

const withAllBelow = (folder: string): string[] => [
  folder,
  ...readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ parentPath, name }) => join(parentPath, name)),
];

/**
 * Tells that something in these folders has changed, once it has been quiet there for a moment. Each folder is watched
 * by itself, and anew after each change: on Linux, Node's own way to watch all that lies below one loses the files that
 * are replaced, as `git checkout` does it.
 */
export function onChange(folders: string[], tell: () => void): { stop: () => void } {
  let watchers: FSWatcher[] = [];
  let waiting: NodeJS.Timeout | undefined;
  const stop = () => {
    clearTimeout(waiting);
    for (const watcher of watchers) watcher.close();
    watchers = [];
  };
  const later = () => {
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      watchAll();
      tell();
    }, quietMs);
  };
  const watchAll = () => {
    stop();
    try {
      for (const folder of folders.filter((each) => existsSync(each)).flatMap(withAllBelow))
        watchers.push(watch(folder, later).on('error', later));
    } catch {
      later(); // A folder has gone just now.
    }
  };
  watchAll();
  return { stop };
}
