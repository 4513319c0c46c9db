import { type ChildProcess, spawn, type SpawnOptions } from 'node:child_process';

import { root } from './project.ts';

export interface Outcome {
  code: number;
  output: string;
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

/** Runs a command to its end and returns all it printed. */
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
    child.stdout?.on('data', (piece: Buffer) => pieces.push(piece));
    child.stderr?.on('data', (piece: Buffer) => pieces.push(piece));
    const end = (code: number, more = '') =>
      resolve({
        code,
        output: Buffer.concat(pieces).toString('utf8') + more,
        seconds: (performance.now() - begin) / 1000,
      });
    child.on('error', (error) => end(1, String(error)));
    child.on('close', (code) => end(code ?? 1));
  });
}
