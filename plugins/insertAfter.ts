/** Adds a line to a generated source behind what the anchor finds there, once. */
export function insertAfter(source: string, anchor: RegExp, line: string): string {
  if (source.includes(line.trim())) return source;
  const found = anchor.exec(source);
  if (!found) throw new Error(`The native project has no place for "${line.trim()}": ${anchor} isn't there.`);
  const end = found.index + found[0].length;
  return `${source.slice(0, end)}\n${line}${source.slice(end)}`;
}

/** Where an iOS client begins to run. */
export const atLaunch = /didFinishLaunchingWithOptions[^{]*\{/;
