import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

import { root } from '../lib/project.ts';

/** Names the places of a stack by the files that the bundle was made of, and leaves out how it loads them. */
export function stackReader(bundle: string): (text: string) => string {
  let map: SourceMap | undefined;
  return (text) =>
    text
      .split('\n')
      .filter(
        (line) => !/^\s+at (loadModuleImplementation|guardedLoadModule|metroRequire|file:|node:)/.test(line),
      )
      .map((line) =>
        line.replace(/client\.js:(\d+):(\d+)/, (place, row: string, column: string) => {
          map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
          const { fileName, lineNumber } = map.findOrigin(Number(row), Number(column)) as {
            fileName?: string;
            lineNumber?: number;
          };
          return fileName ? `${fileName.replace(`${root}/`, '')}:${lineNumber}` : place;
        }),
      )
      .slice(0, 12)
      .join('\n');
}
