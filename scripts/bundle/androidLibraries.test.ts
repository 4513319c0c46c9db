/*
 * Runs a table of small Gradle scripts and manifests through one check, with a test and a
 * throwaway folder for each row. A row's last entry decides both the test's title and what the
 * check has to answer.
 */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

import { gradleFault } from './androidLibraries.ts';

/**
 * In the third row the word namespace stands only in a line comment, so it must count as none.
 */
const cases: [name: string, script: string, manifest: string, fault: RegExp | undefined][] = [
  ['a namespace in the script', 'android { namespace "a.b" }', '<manifest/>', undefined],
  ['only a package in the manifest', 'android { }', '<manifest\n package="a.b">', undefined],
  ['neither', 'android { // namespace "a.b"\n }', '<manifest/>', /namespace/],
  ['the closed repository', 'repositories { jcenter() }\nandroid { namespace "a" }', '', /jcenter/],
  ['the closed repository in a comment', '/* jcenter() */ android { namespace "a" }', '', undefined],
];

for (const [name, script, manifest, fault] of cases) {
  test(`an Android library with ${name} ${fault ? 'is named' : 'can be built'}`, () => {
    const folder = mkdtempSync(join(tmpdir(), 'quorel-library-'));
    mkdirSync(join(folder, 'src/main'), { recursive: true });
    writeFileSync(join(folder, 'build.gradle'), script);
    writeFileSync(join(folder, 'src/main/AndroidManifest.xml'), manifest);
    const found = gradleFault(folder);
    // The folder goes before the assertions, so a failed one leaves nothing behind in the
    // temporary directory.
    rmSync(folder, { recursive: true });
    if (fault) assert.match(found ?? '', fault);
    else assert.equal(found, undefined);
  });
}
