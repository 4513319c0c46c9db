import type { Call } from './call.ts';

interface Found {
  call: Call;
  /** The texts that stood in the place of ":name" parts. */
  parts: Record<string, string>;
}

/** A path without its final slash, which makes no difference anywhere in the service. */
export const trimmed = (path: string) => path.replace(/\/+$/, '');

/** Finds calls by method and path; a final slash makes no difference. */
export class Router {
  readonly #exact = new Map<string, Call>();
  readonly #patterns: { call: Call; pattern: RegExp }[] = [];

  constructor(calls: readonly Call[]) {
    for (const call of calls) {
      const key = `${call.method} ${trimmed(call.path)}`;
      if (this.#exact.has(key)) throw new Error(`Two calls answer ${key}.`);
      this.#exact.set(key, call);
      if (call.path.includes('/:')) {
        const source = trimmed(call.path).replace(/:(\w+)/g, '(?<$1>[^/]+)');
        this.#patterns.push({ call, pattern: new RegExp(`^${source}$`) });
      }
    }
  }

  find(method: string, path: string): Found | undefined {
    const call = this.#exact.get(`${method} ${path}`);
    if (call) return { call, parts: {} };
    for (const { call: candidate, pattern } of this.#patterns) {
      const match = candidate.method === method ? pattern.exec(path) : null;
      if (match) return { call: candidate, parts: { ...match.groups } };
    }
    return undefined;
  }
}
