import { type ChildProcess, spawn, type SpawnOptions } from 'node:child_process';

import { Advice, root } from './project.ts';

export interface Outcome {
  code: number;
  /** All it printed. */
  output: string;
  /** The same without warnings and errors. */
  answer: string;
  seconds: number;
}

const running = new Set<ChildProcess>();

/** Starts a process that ends with this one, whatever happens. */
export function start(command: string, args: string[], options: SpawnOptions = {}): ChildProcess {
  const child = spawn(command, args, { cwd: root, shell: process.platform === 'win32', ...options });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

const endAll = () => {
  for (const child of running) child.kill('SIGTERM');
};
process.on('exit', endAll);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => process.exit(signal === 'SIGINT' ? 130 : 143));
}

/** Runs a command to its end. */
export function run(
  command: string,
  args: string[],
  env: Record<string, string | undefined> = {},
): Promise<Outcome> {
  const begin = performance.now();
  return new Promise((resolve) => {
    const child = start(command, args, {
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const pieces: Buffer[] = [];
    const answer: Buffer[] = [];
    child.stdout?.on('data', (piece: Buffer) => {
      pieces.push(piece);
      answer.push(piece);
    });
    child.stderr?.on('data', (piece: Buffer) => pieces.push(piece));
    const end = (code: number, more = '') =>
      resolve({
        code,
        output: Buffer.concat(pieces).toString('utf8') + more,
        answer: Buffer.concat(answer).toString('utf8'),
        seconds: (performance.now() - begin) / 1000,
      });
    child.on('error', (error) => end(1, String(error)));
    child.on('close', (code) => end(code ?? 1));
  });
}

/** What a tool answers, for reading by a program: any tool may print a warning beside it. */
export async function ask(...command: Parameters<typeof run>): Promise<string> {
  const { code, output, answer } = await run(...command);
  if (code !== 0) throw new Advice(`"${[command[0], ...command[1]].join(' ')}" failed:\n${output}`);
  return answer;
}
