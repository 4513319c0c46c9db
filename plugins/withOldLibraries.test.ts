/*
 * Runs `mend` on a made-up library in a temporary project, to hold it to its return value and to
 * leaving hard-linked copies alone.
 */
import assert from 'node:assert/strict';
import { linkSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { pathToFileURL } from 'node:url';

import { mend } from './withOldLibraries.ts';

test('an old line is written anew once, in this copy of the library only, and missed where it is gone by itself', () => {
  const project = mkdtempSync(join(tmpdir(), 'quorel-library-'));
  const library = join(project, 'node_modules/views');
  const file = join(library, 'View.mm');
  const shared = join(project, 'View.mm');
  const old = {
    library: 'views',
    file: 'View.mm',
    line: '#import "Old.h"',
    becomes: '#import <React/Old.h>',
  };
  // The URL only tells where the search for node_modules begins; index.js itself needn't exist.
  const mendIt = () => mend(old, pathToFileURL(join(project, 'index.js')).href);
  try {
    mkdirSync(library, { recursive: true });
    writeFileSync(join(library, 'package.json'), '{}');
    writeFileSync(shared, '#import "Other.h"\n#import "Old.h"\nview();\n');
    // Both names now share one file on disk: writing in place would change `shared` as well, which
    // the match further down would notice.
    linkSync(shared, file);

    // The second round finds only the new line, which still counts as true.
    for (const time of ['first', 'second']) {
      assert.equal(mendIt(), true, time);
      assert.equal(readFileSync(file, 'utf8'), '#import "Other.h"\n#import <React/Old.h>\nview();\n');
    }
    assert.match(readFileSync(shared, 'utf8'), /^#import "Old.h"$/m);

    // Neither form is left, so the answer is false.
    writeFileSync(file, 'view();\n');
    assert.equal(mendIt(), false);
  } finally {
    rmSync(project, { recursive: true });
  }
});
