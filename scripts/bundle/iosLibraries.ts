import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

const notCompiled = /(^|\/)(node_modules|examples?|tests?|macos|android)(\/|$)/i;

/** The one header that React Native also offers by its bare name. */
const offeredBare = 'RCTFabricComponentsPlugins.h';

/**
 * Names what a library imports from React Native that isn't there, or not under this name; what stands under a condition
 * may be for others.
 */
export function lostHeaders(folder: string, headers: ReadonlySet<string>): string[] {
  const sources = globSync('**/*.{h,m,mm,cpp}', { cwd: folder, exclude: (path) => notCompiled.test(path) });
  const own = new Set(sources.map((path) => basename(path)));
  const faultOf = (name: string): string | undefined => {
    const [, header] = /^[<"]React\/([^/>"]+)[>"]/.exec(name) ?? [];
    if (header !== undefined && !headers.has(header))
      return `imports React/${header}, which React Native doesn't have`;
    const [, bare = ''] = /^"([^/"]+)"/.exec(name) ?? [];
    if (headers.has(bare) && !own.has(bare) && bare !== offeredBare)
      return `imports "${bare}", which React Native has only in angle brackets`;
  };
  return sources.flatMap((path) => {
    let conditions = 0;
    return readFileSync(join(folder, path), 'utf8')
      .split('\n')
      .flatMap((line) => {
        const [, directive, rest = ''] = /^\s*#\s*(if|endif|import|include)\w*\s*(.*)/.exec(line) ?? [];
        if (directive === 'if') conditions += 1;
        else if (directive === 'endif') conditions -= 1;
        const fault = directive && conditions === 0 && faultOf(rest);
        return fault ? [`${path} ${fault}`] : [];
      });
  });
}
