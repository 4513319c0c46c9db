import { trimmed } from './router.ts';

/** What a real network and a real service do now and then, asked for by a test for chosen calls. */
export interface Fault {
  /** The path without the API base; "*" stands for any run of characters. */
  path: string;
  method?: string;
  /** How many calls it strikes: a number (1 when not given) or "always". */
  times?: number | 'always';
  /** Waits so many milliseconds first. Alone, the call then answers as usual. */
  delay?: number;
  /** Answers this status with the usual envelope. */
  status?: number;
  message?: string;
  errorCode?: number;
  /** "malformed": no JSON; "half": cut in the middle; "empty": an empty record; "dropped": the connection breaks; "silent": no answer ever. */
  reply?: 'malformed' | 'half' | 'empty' | 'dropped' | 'silent';
  /** The call does its work all the same, only its answer suffers. */
  afterwards?: boolean;
}

const replies = ['malformed', 'half', 'empty', 'dropped', 'silent'];

export function readFault(value: unknown): Fault {
  const fault = value as Fault;
  if (typeof fault !== 'object' || fault === null || typeof fault.path !== 'string') {
    throw new Error('A fault needs a "path" such as "/v1/users/me/profile".');
  }
  if (fault.reply !== undefined && !replies.includes(fault.reply)) {
    throw new Error(`The fault "${String(fault.reply)}" is unknown; there are: ${replies.join(', ')}.`);
  }
  return fault;
}

export class Faults {
  #waiting: { fault: Fault; left: number; pattern: RegExp }[] = [];

  add(fault: Fault): void {
    const source = trimmed(fault.path)
      .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
      .replaceAll('*', '.*');
    const left = fault.times === 'always' ? Infinity : (fault.times ?? 1);
    this.#waiting.push({ fault, left, pattern: new RegExp(`^${source}$`) });
  }

  clear(): void {
    this.#waiting = [];
  }

  /** The fault that strikes this call, which uses it up once. */
  take(method: string, path: string): Fault | undefined {
    const found = this.#waiting.find(
      ({ fault, left, pattern }) =>
        left > 0 && pattern.test(trimmed(path)) && (fault.method ?? method).toUpperCase() === method,
    );
    if (found) found.left -= 1;
    return found?.fault;
  }
}
