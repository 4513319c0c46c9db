/** Named values of a query or a body, whatever form they came in. Missing ones read as absent, never as a crash. */
export class Fields {
  readonly values: Readonly<Record<string, unknown>>;

  constructor(values: Readonly<Record<string, unknown>>) {
    this.values = values;
  }

  has(name: string): boolean {
    return this.values[name] !== undefined && this.values[name] !== null;
  }

  /** The value as trimmed text; '' when it is missing. */
  text(name: string): string {
    const value = this.values[name];
    if (typeof value === 'string') return value.trim();
    return typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
  }

  number(name: string): number | undefined {
    const text = this.text(name);
    const value = Number(text);
    return text === '' || !Number.isFinite(value) ? undefined : value;
  }

  /** True for the ways in which clients write "yes". */
  flag(name: string): boolean {
    return ['1', 'true'].includes(this.text(name));
  }

  /** Ids from "1,13,47", from a JSON list, or from a repeated field. */
  ids(name: string): number[] {
    const value = this.values[name];
    const parts = Array.isArray(value) ? value.map(String) : this.text(name).split(',');
    return parts
      .filter((part) => part.trim() !== '')
      .map(Number)
      .filter(Number.isFinite);
  }

  /** "20..30" as its two ends. */
  range(name: string): [number, number] | undefined {
    const match = /^(\d+)\.\.(\d+)$/.exec(this.text(name));
    return match ? [Number(match[1]), Number(match[2])] : undefined;
  }
}

function collect(pairs: Iterable<[string, unknown]>): Fields {
  const values: Record<string, unknown> = Object.create(null) as Record<string, unknown>;
  for (const [rawName, value] of pairs) {
    const name = rawName.replace(/\[\]$/, '');
    const before = values[name];
    if (before === undefined) values[name] = rawName.endsWith('[]') ? [value] : value;
    else values[name] = Array.isArray(before) ? [...before, value] : [before, value];
  }
  return new Fields(values);
}

export const queryFields = (search: URLSearchParams): Fields => collect(search);

/** Reads JSON, URL-encoded and multipart bodies alike. A body that can't be read throws. */
export async function bodyFields(contentType: string, bytes: Buffer): Promise<Fields> {
  if (bytes.length === 0) return new Fields({});
  if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/i.test(contentType)) {
    const form = await new Response(new Uint8Array(bytes), {
      headers: { 'content-type': contentType },
    }).formData();
    const pairs: [string, unknown][] = [];
    for (const [name, value] of form) {
      // An uploaded file reads like the data address that other clients send as text.
      if (typeof value === 'string') pairs.push([name, value]);
      else {
        const content = Buffer.from(await value.arrayBuffer()).toString('base64');
        pairs.push([name, `data:${value.type || 'application/octet-stream'};base64,${content}`]);
      }
    }
    return collect(pairs);
  }
  const value: unknown = JSON.parse(bytes.toString('utf8'));
  if (typeof value !== 'object' || value === null) throw new Error('no record');
  return collect(Object.entries(value));
}
