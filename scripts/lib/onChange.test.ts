/*
 * Watches a temporary folder with onChange and changes something in it seven times, in order.
 * Later steps build on earlier ones: an edit after a replacement shows that the new file is
 * watched, and a file in the new folder shows that this folder is, too.
 */
import assert from 'node:assert/strict';
import { once, EventEmitter } from 'node:events';
import { mkdirSync, mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

import { onChange } from './onChange.ts';

test('changes are told, also of files that were replaced and of folders that are new', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorel-watch-'));
  const file = join(folder, 'deep/er/unit.ts');
  mkdirSync(join(file, '..'), { recursive: true });
  writeFileSync(file, '1');
  const changes = new EventEmitter();
  // A folder that doesn't exist must not keep the other from being watched.
  const { stop } = onChange([folder, join(folder, 'missing')], () => changes.emit('change'));
  const steps: [string, () => void][] = [
    ['an edit', () => writeFileSync(file, '2')],
    ['a file that is deleted and written anew', () => (rmSync(file), writeFileSync(file, '3'))],
    ['an edit of it', () => writeFileSync(file, '4')],
    ['a file put in its place', () => (writeFileSync(`${file}~`, '5'), renameSync(`${file}~`, file))],
    ['an edit of that', () => writeFileSync(file, '6')],
    ['a folder', () => mkdirSync(join(folder, 'new'))],
    ['a file in it', () => writeFileSync(join(folder, 'new/unit.ts'), '1')],
  ];
  for (const [what, change] of steps) {
    // Listens before the change is made. onChange tells only after it has set its watchers anew,
    // so the next step can follow at once.
    const told = once(changes, 'change', { signal: AbortSignal.timeout(10_000) });
    change();
    await assert.doesNotReject(told, what);
  }
  // Comes before the removal, which would otherwise count as a change.
  stop();
  rmSync(folder, { recursive: true });
});
