/*
 * Runs ask on a short Node script that warns on stderr, answers on stdout and ends with a chosen
 * code.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { ask } from './processes.ts';

test("a tool's answer comes without its warnings, and with them where it failed", async () => {
  const tool = (code: number) =>
    ask('node', ['-e', `console.warn('(careful)'); console.log('{}'); process.exitCode = ${code}`]);
  assert.equal(await tool(0), '{}\n');
  // [^]* also matches the line break before the warning.
  await assert.rejects(tool(1), /failed:[^]*\(careful\)/);
});
