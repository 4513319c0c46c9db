import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const notCompiled = /(^|\/)(node_modules|examples?|tests?|macos)(\/|$)/i;

/** Names what a library imports from React Native that isn't there; what stands under a condition may be for others. */
export function lostHeaders(folder: string, headers: ReadonlySet<string>): string[] {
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
