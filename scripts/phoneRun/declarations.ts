/** What a native function takes at one place. */
export interface Value {
  kind: 'string' | 'number' | 'boolean' | 'function' | 'array' | 'object' | 'any';
  optional: boolean;
}

/** What a native module offers: a function, or one of Expo's classes. */
export interface Member {
  isClass?: boolean;
  /** Undefined where the sources don't tell. */
  takes?: Value[];
  /** Whether it answers with a promise. */
  answersLater?: boolean;
}

export type Members = Map<string, Member>;

/** The ways in which native code offers a function, each as its name and, where it stands there, what it takes. */
const declarations = [
  // Expo's, in Kotlin and Swift; what follows is read by `lambda`.
  /\b(?:Async)?Function(?:<[^()]*>)?\(\s*"(\w+)"/g,
  // Expo's newer ones, and React Native's older ones: @ReactMethod public void open(String address)
  /@(?:JS|ReactMethod)\b(?:\([^)]*\))?[^({;=]*?\b(\w+)\s*\(([^)]*)\)/g,
  // Objective-C's: RCT_EXPORT_METHOD(open:(NSString *)address)
  /\bRCT_(?:EXPORT|REMAP)_\w*METHOD\((?:[\w ]+\*\s*,\s*)?(\w+)/g,
];

/** After the name: `) { (address: String) in` in Swift, `) { address: String ->` or only `) {` in Kotlin. */
const lambda = /^\s*\)[^{}\n]*\{(?:\s*\(([^{}]*?)\)[^{}\n]*?\sin\s|([^{}(]*?)->)?/;

const kinds: Record<string, Value['kind'] | undefined> = {
  String: 'string',
  Int: 'number',
  Integer: 'number',
  Long: 'number',
  Double: 'number',
  Float: 'number',
  int: 'number',
  double: 'number',
  float: 'number',
  Boolean: 'boolean',
  Bool: 'boolean',
  boolean: 'boolean',
  ReadableMap: 'object',
  ReadableArray: 'array',
  List: 'array',
  Callback: 'function',
};

/** One of a list: `address: String?` in Kotlin and Swift, `final String address` in Java, where objects may be null. */
function readValue(text: string): Value[] {
  const [, named] = /^[^:]*:\s*(.*)$/s.exec(text) ?? [];
  const [, java = ''] = /([\w.]+)(?:<.*>)?\s+\w+$/.exec(text) ?? [];
  const type = named ?? java;
  if (type === '' || type.startsWith('Promise')) return [];
  const optional = named === undefined ? /^[A-Z]/.test(java) : /\?$|=/.test(named);
  return [{ kind: kinds[/^\w*/.exec(type)![0]] ?? 'any', optional }];
}

/** Reads a list of values; commas within brackets don't part them. */
const readList = (list: string) =>
  (list.match(/(?:<[^>]*>|\[[^\]]*\]|\([^)]*\)|[^,])+/g) ?? []).flatMap((text) => readValue(text.trim()));

/** The functions that a file of native code offers JavaScript, and its classes. A class's functions stand among them. */
export function membersIn(code: string): Members {
  const members: Members = new Map();
  for (const [, name] of code.matchAll(/\b([A-Z]\w+)(?:::class|\.self)\b/g))
    members.set(name!, { isClass: true });
  for (const declaration of declarations) {
    for (const { 0: all, 1: name = '', 2: written, index } of code.matchAll(declaration)) {
      const [found, swift, kotlin] =
        (/^\w*Function/.test(all) && lambda.exec(code.slice(index + all.length))) || [];
      const list = written ?? swift ?? kotlin ?? (found && '');
      members.set(name, {
        takes: list === undefined ? undefined : readList(list),
        answersLater: /^AsyncF|^@React|^RCT|\bsuspend\b/.test(all) || name.endsWith('Async'),
      });
    }
  }
  return members;
}
