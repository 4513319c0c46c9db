import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { Advice } from './project.ts';

const scripts = '/_expo/static/js/web';

/** The place in `public/index.html` for the file that holds each language's texts. */
const place = 'var texts = {};';

/** Lets the exported page ask for the member's texts while the client's code is still on its way. */
export function nameTexts(client: string): void {
  const texts = Object.fromEntries(
    readdirSync(join(client, scripts)).flatMap((file) => {
      const [, language] = /^(en|id|ja|pt)-\w+\.js$/.exec(file) ?? [];
      return language ? [[language, `${scripts}/${file}`]] : [];
    }),
  );
  const file = join(client, 'index.html');
  const page = readFileSync(file, 'utf8');
  if (Object.keys(texts).length !== 4 || !page.includes(place)) {
    throw new Advice('The page can no longer name the files of its texts: see scripts/lib/page.ts.');
  }
  writeFileSync(file, page.replace(place, `var texts = ${JSON.stringify(texts)};`));
}
