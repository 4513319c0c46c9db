import assert from 'node:assert/strict';
import { linkSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { pathToFileURL } from 'node:url';

import { dropImport } from './withOldLibraries.ts';

test('a lost import is taken out once, in this copy of the library only, and missed where it is gone by itself', () => {
  const project = mkdtempSync(join(tmpdir(), 'quorel-library-'));
  const library = join(project, 'node_modules/views');
  const file = join(library, 'View.mm');
  const shared = join(project, 'View.mm');
  const lost = { library: 'views', file: 'View.mm', line: '#import <React/Lost.h>' };
  const drop = () => dropImport(lost, pathToFileURL(join(project, 'index.js')).href);
  try {
    mkdirSync(library, { recursive: true });
    writeFileSync(join(library, 'package.json'), '{}');
    writeFileSync(shared, '#import <React/There.h>\n#import <React/Lost.h>\nview();\n');
    linkSync(shared, file);

    assert.equal(drop(), true);
    const mended = readFileSync(file, 'utf8');
    assert.deepEqual(mended.match(/^(#import .*|view.*)$/gm), ['#import <React/There.h>', 'view();']);
    assert.equal(drop(), true);
    assert.equal(readFileSync(file, 'utf8'), mended);
    assert.match(readFileSync(shared, 'utf8'), /^#import <React\/Lost.h>$/m);

    writeFileSync(file, 'view();\n');
    assert.equal(drop(), false);
  } finally {
    rmSync(project, { recursive: true });
  }
});
