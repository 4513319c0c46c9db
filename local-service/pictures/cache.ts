import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** Keeps what was used last in memory, up to a number of bytes, and everything on disk. */
export class PictureCache {
  private readonly held = new Map<string, Buffer>();
  private bytes = 0;
  private readonly folder: string;
  private readonly limit: number;

  constructor(folder: string, limit: number) {
    this.folder = folder;
    this.limit = limit;
  }

  async get(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
    const held = this.held.get(key);
    if (held) {
      this.held.delete(key);
      this.held.set(key, held);
      return held;
    }
    const file = join(this.folder, `${createHash('sha1').update(key).digest('hex')}.jpg`);
    const stored = await readFile(file).catch(() => null);
    const body = stored ?? (await make());
    this.hold(key, body);
    // A full or read-only disk costs speed only.
    if (!stored) await this.store(file, body).catch(() => undefined);
    return body;
  }

  private hold(key: string, body: Buffer): void {
    this.bytes += body.length - (this.held.get(key)?.length ?? 0);
    this.held.set(key, body);
    for (const [oldest, { length }] of this.held) {
      if (this.bytes <= this.limit) break;
      this.held.delete(oldest);
      this.bytes -= length;
    }
  }

  /** Renamed into place, so that no reader meets half a picture. */
  private async store(file: string, body: Buffer): Promise<void> {
    await mkdir(dirname(file), { recursive: true });
    const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}`;
    await writeFile(draft, body);
    await rename(draft, file);
  }
}
