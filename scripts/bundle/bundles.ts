import { globSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { finishExport } from '../lib/client.ts';
import { run } from '../lib/processes.ts';
import { Advice, quietExpo, root } from '../lib/project.ts';
import { missing } from './missing.ts';

const output = join(root, 'dist');

/** Builds what a release carries, for all three platforms. */
export async function exportBundles(): Promise<string[]> {
  const { code, output: log } = await run('expo', ['export', '--platform', 'all', '--output-dir', output], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
  if (code !== 0) throw new Advice(`The bundles could not be built:\n${log}`);
  finishExport(output);

  return ['android', 'ios', 'web'].flatMap((platform) => {
    const ending = platform === 'web' ? 'js' : 'hbc';
    const bundles = globSync(`_expo/static/js/${platform}/**/*.${ending}`, { cwd: output });
    const bytes = bundles.reduce((sum, file) => sum + statSync(join(output, file)).size, 0);
    console.log(`${platform.padEnd(8)} ${(bytes / 1024 / 1024).toFixed(1)} MB in ${bundles.length} files`);
    return missing({ [`a bundle for ${platform}`]: bytes > 0 });
  });
}
