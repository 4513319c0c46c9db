import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { root } from '../lib/project.ts';

/** The names of all headers that a package brings. */
export const headersOf = (library: string): Set<string> =>
  new Set(globSync('**/*.h', { cwd: join(root, 'node_modules', library) }).map((path) => basename(path)));

const notCompiled = /(^|\/)(node_modules|examples?|tests?|macos)(\/|$)/i;

/** Names what a library imports from React Native that isn't there; what stands under a condition may be for others. */
export function lostImports(folder: string, headers: ReadonlySet<string>): string[] {
  const sources = globSync('**/*.{h,m,mm,cpp}', { cwd: folder, exclude: (path) => notCompiled.test(path) });
  return sources.flatMap((path) => {
    let conditions = 0;
    return readFileSync(join(folder, path), 'utf8')
      .split('\n')
      .flatMap((line) => {
        const [, directive, rest = ''] = /^\s*#\s*(if|endif|import|include)\w*\s*(.*)/.exec(line) ?? [];
        if (directive === 'if') conditions += 1;
        else if (directive === 'endif') conditions -= 1;
        else if (conditions === 0) {
          const [, header] = /^[<"]React\/([^/>"]+)[>"]/.exec(rest) ?? [];
          if (header !== undefined && !headers.has(header))
            return [`${path} imports React/${header}, which React Native doesn't have`];
        }
        return [];
      });
  });
}
