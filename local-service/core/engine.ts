import type { Namespace, Socket } from 'socket.io';

/** Somebody in a channel, as the others see them. */
export interface Presence {
  user_id: number;
  /** Whether voice or picture can be had from them. */
  sends: boolean;
  /** What stands for a member whom the service plays: nobody connects to them. */
  picture?: string;
}

/** Whoever opens a channel decides who comes in, and hears who is there. */
interface ChannelRules {
  lets: (userId: number, token: string) => boolean;
  joined?: (presence: Presence) => void;
  left?: (presence: Presence) => void;
}

interface Channel extends ChannelRules {
  present: Map<number, { presence: Presence; socket?: Socket }>;
}

type Answer = (answer: { others: Presence[] } | { error: string }) => void;

/**
 * Brings browsers together for voice and video: it lets members into channels, tells them who is there, and carries
 * the offers and answers by which they connect to each other. Whoever's connection breaks has left.
 */
export class Engine {
  readonly #sockets: Namespace;
  readonly #channels = new Map<string, Channel>();

  constructor(sockets: Namespace) {
    this.#sockets = sockets;
    sockets.on('connection', (socket) => {
      socket.on('join', (wish: unknown, answer?: unknown) => {
        if (typeof answer === 'function') this.#join(socket, wish, answer as Answer);
      });
    });
  }

  open(name: string, rules: ChannelRules): void {
    this.#channels.set(name, { ...rules, present: new Map() });
  }

  /** Ends a channel for everybody in it. */
  close(name: string): void {
    const channel = this.#channels.get(name);
    this.#channels.delete(name);
    for (const { socket } of channel?.present.values() ?? []) socket?.disconnect();
  }

  closeAll(): void {
    for (const name of this.#channels.keys()) this.close(name);
  }

  /** A member whom the service plays comes in. */
  play(name: string, presence: Presence & { picture: string }): void {
    this.#channels.get(name)?.present.set(presence.user_id, { presence });
    this.#sockets.to(name).emit('joined', presence);
  }

  /** Takes somebody out of a channel: who was played, or must not stay. */
  remove(name: string, userId: number): void {
    const channel = this.#channels.get(name);
    const entry = channel?.present.get(userId);
    if (!channel || !entry) return;
    if (entry.socket) entry.socket.disconnect();
    else this.#left(name, channel, entry.presence);
  }

  /** Breaks the connections of one member, as a network does. */
  cut(userId: number): void {
    for (const { present } of this.#channels.values()) present.get(userId)?.socket?.conn.close();
  }

  present(name: string): Presence[] {
    return [...(this.#channels.get(name)?.present.values() ?? [])].map(({ presence }) => presence);
  }

  #join(socket: Socket, wish: unknown, answer: Answer): void {
    const { channel: wanted, token, user_id, sends } = (wish ?? {}) as Record<string, unknown>;
    const name = String(wanted);
    const channel = this.#channels.get(name);
    if (!channel || typeof user_id !== 'number' || !channel.lets(user_id, String(token))) {
      return answer({ error: 'There is no way into this channel.' });
    }
    const presence = { user_id, sends: sends === true };
    // The same member in another window, or after a reload.
    const former = channel.present.get(user_id);
    channel.present.set(user_id, { presence, socket });
    if (former) this.#sockets.to(name).emit('left', former.presence);
    former?.socket?.disconnect();
    const others = this.present(name).filter((other) => other !== presence);
    socket.on('signal', (signal: unknown) => {
      const { to, data } = (signal ?? {}) as Record<string, unknown>;
      channel.present.get(Number(to))?.socket?.emit('signal', { from: user_id, data });
    });
    socket.on('disconnect', () => this.#left(name, channel, presence));
    answer({ others });
    socket.to(name).emit('joined', presence);
    void socket.join(name);
    channel.joined?.(presence);
  }

  #left(name: string, channel: Channel, presence: Presence): void {
    if (channel.present.get(presence.user_id)?.presence !== presence) return;
    channel.present.delete(presence.user_id);
    if (this.#channels.get(name) !== channel) return;
    this.#sockets.to(name).emit('left', presence);
    channel.left?.(presence);
  }
}
