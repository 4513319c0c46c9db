import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

/** Keeps what was used last in memory, up to a number of bytes, and everything on disk. */
export class PictureCache {
  private readonly held = new Map<string, Buffer>();
  private readonly running = new Map<string, Promise<Buffer>>();
  private readonly folder: string;
  private readonly limit: number;
  private bytes = 0;

  constructor(folder: string, limit: number) {
    this.folder = folder;
    this.limit = limit;
  }

  /** The picture of this key; `make` runs only when it is held nowhere, and once for all who wait. */
  get(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
    const held = this.held.get(key);
    if (held) {
      // What was asked for last goes last.
      this.held.delete(key);
      this.held.set(key, held);
      return Promise.resolve(held);
    }
    let running = this.running.get(key);
    if (!running) {
      running = this.fetch(key, make).finally(() => this.running.delete(key));
      this.running.set(key, running);
    }
    return running;
  }

  private async fetch(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
    const file = join(this.folder, `${createHash('sha1').update(key).digest('hex')}.jpg`);
    const stored = await readFile(file).catch(() => null);
    const body = stored ?? (await make());
    this.hold(key, body);
    // A full or read-only disk costs speed only.
    if (!stored) await this.store(file, body).catch(() => undefined);
    return body;
  }

  private hold(key: string, body: Buffer): void {
    this.held.set(key, body);
    this.bytes += body.length;
    for (const [oldest, { length }] of this.held) {
      if (this.bytes <= this.limit) break;
      this.held.delete(oldest);
      this.bytes -= length;
    }
  }

  /** Renamed into place, so that no reader meets half a picture. */
  private async store(file: string, body: Buffer): Promise<void> {
    await mkdir(this.folder, { recursive: true });
    const draft = `${file}.${process.pid}`;
    await writeFile(draft, body);
    await rename(draft, file);
  }
}
