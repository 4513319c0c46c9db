import type { Members, Value } from './declarations.ts';

/** Takes what a phone would have refused or failed at. */
export type Report = (fault: string) => void;

/** What stand-ins answer where the client needs more than nothing, by member. */
export type Answers = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);
const suits = (value: unknown, { kind, optional }: Value) =>
  value == null ? optional || kind === 'any' : kind === 'any' || kindOf(value) === kind;

/** What modules have without naming it. */
const inherited = { getConstants: () => ({}), addListener() {}, removeListeners() {} };

interface Offer {
  /** The module's name. */
  name: string;
  members: Members;
  /** Whether each call has to name every value, as React Native's modules want it. Expo's fill in the last ones. */
  exactly?: boolean;
  answers?: Answers;
}

/**
 * An object with the members that the native side has. Each does nothing unless an answer is given for it, and refuses
 * the wrong number or kind of values, as the native side does.
 */
export function standIn({ name, members, exactly = false, answers = {} }: Offer, report: Report): object {
  const checked = (key: string, takes: Value[], work: (...values: unknown[]) => unknown) =>
    function (this: unknown, ...values: unknown[]) {
      const isWrong =
        values.length > takes.length ||
        (exactly && values.length < takes.length) ||
        takes.some((value, at) => !suits(values[at], value));
      if (isWrong) {
        const wanted = takes.map(({ kind, optional }) => kind + (optional ? '?' : '')).join(', ');
        const given = values.map((value) => JSON.stringify(value) ?? String(value)).join(', ');
        report(new Error(`${name}.${key} takes (${wanted}) and was called with (${given})`).stack!);
      }
      return work.apply(this, values);
    };
  const constants = Object.entries(answers).filter(([, answer]) => typeof answer !== 'function');
  const made: Record<string, unknown> = { ...inherited, ...Object.fromEntries(constants) };
  for (const [key, { takes, answersLater, isClass }] of members) {
    if (isClass) continue;
    const answer =
      answers[key] ?? inherited[key as 'getConstants'] ?? (answersLater ? async () => null : () => undefined);
    made[key] = takes && typeof answer === 'function' ? checked(key, takes, answer as () => unknown) : answer;
  }
  return made;
}

/** Names a function that isn't there as soon as it is looked up: whoever calls it may well catch what follows. */
export const watched = (name: string, module: object, functions: RegExp, report: Report): object =>
  new Proxy(module, {
    get(members, key) {
      if (!(key in members) && functions.test(String(key)))
        report(new Error(`${name} has no ${String(key)}`).stack!);
      return Reflect.get(members, key);
    },
  });
