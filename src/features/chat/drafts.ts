/** What stands unsent in a room's input. It outlives the room's screen, and takes back what was refused. */
export interface Draft {
  text: string;
  /** The beginning that came back from the service, in the order in which it was sent. */
  returned?: string;
}

const joined = (...lines: string[]) => lines.filter((line) => line !== '').join('\n');

/** Where `lines` begin the text: the rest below them. */
function below(lines: string, text: string): string | undefined {
  if (text === lines) return '';
  return lines !== '' && text.startsWith(`${lines}\n`) ? text.slice(lines.length + 1) : undefined;
}

/** A text that was not sent stands in front of what has been typed since. */
export function takenBack({ text, returned = '' }: Draft = { text: '' }, message: string): Draft {
  const rest = below(returned, text);
  const front = rest === undefined ? message : joined(returned, message);
  return { text: joined(front, rest ?? text), returned: front };
}

/** It had arrived all the same: nobody shall send it twice. */
export function withoutArrived(draft: Draft | undefined, message: string): Draft | undefined {
  const rest = draft && below(message, draft.text);
  return rest === undefined ? draft : { text: rest };
}
