/*
 * Answers web requests with files from one folder. A request path is first turned into a file,
 * looked up in the folder and then in the real folders it led to earlier; a path without an ending
 * falls back to index.html. Text-like files go out whole and packed from memory when the client
 * accepts brotli or gzip, the others pass through the range code, which also takes a Buffer. A
 * false result leaves the response untouched, so the caller must answer then.
 */
import { createReadStream, existsSync, realpathSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
  '.wasm': 'application/wasm',
};
const compressible = new Set([
  '.html',
  '.js',
  '.css',
  '.json',
  '.map',
  '.txt',
  '.svg',
  '.ttf',
  '.otf',
  '.wasm',
]);

const brotli = promisify(brotliCompress);
const zip = promisify(gzip);

/** Serves the exported client, packed once and kept in memory, since its first screen is measured. */
export class ClientFiles {
  readonly folder: string;
  /** Where the folder, which may be a link, has led to: open pages go on with the build that they came from. */
  readonly #builds = new Set<string>();
  /**
   * Holds promises rather than bytes, so requests that arrive while a file is still being packed
   * share that one run.
   */
  readonly #packed = new Map<string, Promise<Buffer>>();

  constructor(folder: string) {
    this.folder = resolve(folder);
  }

  get present(): boolean {
    return existsSync(join(this.folder, 'index.html'));
  }

  /** The file behind a path, never one outside the folder. Paths without an ending are the client's own screens. */
  #find(path: string): string | undefined {
    let name: string;
    try {
      name = normalize(decodeURIComponent(path));
    } catch {
      return undefined;
    }
    if (name.includes('\0')) return undefined;
    // Noted only while index.html exists. If the link later leads elsewhere, files of the earlier
    // build are still found under its real path.
    if (this.present) this.#builds.add(realpathSync(this.folder));
    for (const folder of [this.folder, ...this.#builds]) {
      const file = resolve(join(folder, name));
      // The separator counts: with the folder /srv/app, /srv/app-old/x.js starts with the folder's
      // name but not with /srv/app/. The path "/" gives the folder itself, fails here too and
      // falls through to index.html.
      if (file.startsWith(folder + sep) && statSync(file, { throwIfNoEntry: false })?.isFile()) return file;
    }
    const screen = join(this.folder, 'index.html');
    return extname(name) === '' && existsSync(screen) ? screen : undefined;
  }

  /** Answers the request, or says false when there is no such file. */
  async serve(request: IncomingMessage, response: ServerResponse, path: string): Promise<boolean> {
    const file = this.#find(path);
    if (file === undefined) return false;
    const ending = extname(file).toLowerCase();
    const { size, mtimeMs } = statSync(file);
    const hashed = /[.-][0-9a-f]{16,}(@[\d.]+x)?\.\w+$/i.test(file);
    response.setHeader('content-type', types[ending] ?? 'application/octet-stream');
    response.setHeader('cache-control', hashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    response.setHeader('x-content-type-options', 'nosniff');

    const accepted = String(request.headers['accept-encoding'] ?? '');
    const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : '';
    if (compressible.has(ending) && encoding !== '') {
      const bytes = await this.#pack(file, encoding, mtimeMs);
      response.setHeader('vary', 'accept-encoding');
      response.setHeader('content-encoding', encoding);
      response.setHeader('content-length', bytes.length);
      response.end(request.method === 'HEAD' ? undefined : bytes);
      return true;
    }
    sendRange(request, response, file, size);
    return true;
  }

  #pack(file: string, encoding: 'br' | 'gzip', changed: number): Promise<Buffer> {
    // A rebuilt file has another modification time and so another key, which gets it packed anew
    // instead of served stale.
    const key = `${encoding} ${changed} ${file}`;
    let packed = this.#packed.get(key);
    if (!packed) {
      packed = readFile(file).then((bytes) =>
        encoding === 'br'
          ? brotli(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } })
          : zip(bytes, { level: 6 }),
      );
      this.#packed.set(key, packed);
    }
    return packed;
  }
}

/** Browsers play videos only from servers that answer ranges. */
export function sendRange(
  request: IncomingMessage,
  response: ServerResponse,
  file: string | Buffer,
  size: number,
): void {
  const match = /^bytes=(\d*)-(\d*)$/.exec(String(request.headers.range ?? ''));
  let start = 0;
  let end = size - 1;
  if (match && (match[1] !== '' || match[2] !== '')) {
    // With a size of 2000, "bytes=-500" asks for the last 500 bytes: start 1500, end 1999.
    // "bytes=100-" gives 100 to 1999, and an end past the file is cut to 1999.
    if (match[1] === '') start = Math.max(0, size - Number(match[2]));
    else {
      start = Number(match[1]);
      if (match[2] !== '') end = Math.min(end, Number(match[2]));
    }
    if (start > end) {
      response.writeHead(416, { 'content-range': `bytes */${size}` }).end();
      return;
    }
    response.statusCode = 206;
    response.setHeader('content-range', `bytes ${start}-${end}/${size}`);
  }
  response.setHeader('accept-ranges', 'bytes');
  response.setHeader('content-length', size === 0 ? 0 : end - start + 1);
  if (request.method === 'HEAD' || size === 0) response.end();
  else if (typeof file === 'string') createReadStream(file, { start, end }).pipe(response);
  else response.end(file.subarray(start, end + 1));
}
