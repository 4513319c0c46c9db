import { Fields } from './fields.ts';

export interface LogEntry {
  number: number;
  at: string;
  method: string;
  /** The path without the API base, such as "/v2/users/login". */
  path: string;
  country: string;
  query: Record<string, unknown>;
  body: Record<string, unknown>;
  memberId: number | null;
  /** 0 while the answer is still out, or when the connection was cut. */
  status: number;
  /** No such call exists: either the client or this service is wrong. */
  unknown: boolean;
  /** The fault that was asked for, if any. */
  fault: string | null;
}

const secretNames = /token|password|verification_code/i;

/** Keeps what a journey wants to prove and drops what must not be read back. */
function readable(fields: Fields): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(fields.values).map(([name, value]) => {
      if (secretNames.test(name)) return [name, value === '' ? '' : '(hidden)'];
      if (typeof value === 'string' && value.length > 500) return [name, `(${value.length} characters)`];
      return [name, value];
    }),
  );
}

export class RequestLog {
  #entries: LogEntry[] = [];
  #count = 0;

  add(call: Pick<LogEntry, 'method' | 'path' | 'country'>, query: Fields, body: Fields): LogEntry {
    const entry: LogEntry = {
      number: ++this.#count,
      at: new Date().toISOString(),
      ...call,
      query: readable(query),
      body: readable(body),
      memberId: null,
      status: 0,
      unknown: false,
      fault: null,
    };
    this.#entries.push(entry);
    if (this.#entries.length > 5000) this.#entries.splice(0, 1000);
    return entry;
  }

  /** All entries, or those whose path holds the text. */
  read(path = ''): LogEntry[] {
    return this.#entries.filter((entry) => entry.path.includes(path));
  }

  clear(): void {
    this.#entries = [];
  }
}
