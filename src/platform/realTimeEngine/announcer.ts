import type { EngineEvents } from './contract';

type Name = keyof EngineEvents;

/** Who hears what an engine tells. */
export class Announcer {
  private readonly entries = new Set<{ name: Name; listener: (...about: never[]) => void }>();

  add<Of extends Name>(name: Of, listener: EngineEvents[Of]): () => void {
    const entry = { name, listener };
    this.entries.add(entry);
    return () => void this.entries.delete(entry);
  }

  tell<Of extends Name>(name: Of, ...about: Parameters<EngineEvents[Of]>): void {
    this.entries.forEach((entry) => {
      if (entry.name === name) (entry.listener as (...about: unknown[]) => void)(...about);
    });
  }

  clear(): void {
    this.entries.clear();
  }
}
