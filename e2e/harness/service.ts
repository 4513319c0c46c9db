import { createInterface } from 'node:readline';

import type { Fault } from '../../local-service/core/faults.ts';
import type { LogEntry } from '../../local-service/core/log.ts';
import type { SentCode } from '../../local-service/world/world.ts';
import { start } from '../../scripts/lib/processes.ts';

interface Situation {
  /** One named state or several on top of each other. */
  situation?: string | string[];
  /** Whom it is about; all ready members when left out. */
  members?: (string | number)[];
  /** Builds on the present state instead of a fresh one. */
  keep?: boolean;
  faults?: Fault[];
  cutSockets?: boolean;
  /** The member whose line to calls and lives breaks. */
  cutEngine?: string;
}

/** A local service of one's own, on a port that was free. */
export class Service {
  readonly origin: string;
  readonly stop: () => void;

  private constructor(port: number, stop: () => void) {
    this.origin = `http://localhost:${port}`;
    this.stop = stop;
  }

  static start(clientFolder: string): Promise<Service> {
    const child = start(
      process.execPath,
      ['local-service/main.ts', '--port', '0', '--client', clientFolder],
      {
        stdio: ['ignore', 'pipe', 'inherit'],
      },
    );
    return new Promise((resolve, reject) => {
      // Its first line says where it is.
      createInterface({ input: child.stdout! }).once('line', (line) => {
        const { port } = JSON.parse(line) as { port: number };
        resolve(new Service(port, () => child.kill('SIGTERM')));
      });
      child.once('exit', (code) => reject(new Error(`The local service ended with ${code}.`)));
    });
  }

  async change(situation: Situation): Promise<void> {
    await this.#ask('situation', { method: 'POST', body: JSON.stringify(situation) });
  }

  /** The calls whose path holds the text, so that a journey can prove that one was made once, or not at all. */
  calls(path = ''): Promise<LogEntry[]> {
    return this.#ask(`log?path=${encodeURIComponent(path)}`);
  }

  /** What the service "sent" by SMS or e-mail, newest first. */
  codes(): Promise<SentCode[]> {
    return this.#ask('codes');
  }

  /** What the service knows about a ready member. */
  state<Facts = Record<string, unknown>>(member: string): Promise<Facts> {
    return this.#ask(`state?member=${encodeURIComponent(member)}`);
  }

  async #ask<Answer>(path: string, request?: RequestInit): Promise<Answer> {
    const response = await fetch(`${this.origin}/__local/${path}`, request);
    const answer = (await response.json()) as Answer & { error?: string };
    if (!response.ok) throw new Error(answer.error);
    return answer;
  }
}
