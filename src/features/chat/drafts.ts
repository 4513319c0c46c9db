/** What stands unsent in a room's input. It outlives the room's screen, and takes back what was refused. */
export interface Draft {
  text: string;
  /** The texts at its beginning that came back from the service, in the order in which they were sent. */
  returned?: readonly string[];
}

const joined = (...lines: string[]) => lines.filter((line) => line !== '').join('\n');

/** Where `lines` begin the text: the rest below them. */
function below(lines: string, text: string): string | undefined {
  if (text === lines) return '';
  return lines !== '' && text.startsWith(`${lines}\n`) ? text.slice(lines.length + 1) : undefined;
}

/** A text that was not sent stands in front of what has been typed since. */
export function takenBack({ text, returned = [] }: Draft = { text: '' }, message: string): Draft {
  const rest = below(joined(...returned), text);
  const front = rest === undefined ? [message] : [...returned, message];
  return { text: joined(...front, rest ?? text), returned: front };
}

interface Piece {
  text: string;
  isReturned?: boolean;
}

/** What came back, each by itself, and what was typed between. The member may have changed some of it since. */
function pieces({ text, returned: [words, ...others] = [] }: Draft): Piece[] {
  if (words === undefined) return [{ text }];
  const lines = `\n${text}\n`;
  const start = lines.indexOf(`\n${words}\n`);
  if (start < 0) return pieces({ text, returned: others });
  const rest = lines.slice(start + words.length + 2, -1);
  return [
    { text: lines.slice(1, start) },
    { text: words, isReturned: true },
    ...pieces({ text: rest, returned: others }),
  ];
}

/** It had arrived all the same: nobody shall send it twice, wherever it stands among what came back. */
export function withoutArrived(draft: Draft | undefined, message: string): Draft | undefined {
  if (!draft?.returned?.includes(message)) return draft;
  const place = draft.returned.indexOf(message);
  const all = pieces(draft);
  const arrived = all.find(({ text, isReturned }) => isReturned && text === message);
  return {
    text: joined(...all.filter((piece) => piece !== arrived).map(({ text }) => text)).trimStart(),
    returned: draft.returned.filter((_, index) => index !== place),
  };
}
