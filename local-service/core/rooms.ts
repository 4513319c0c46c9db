import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import type { Country } from '../masters/index.ts';
import { Engine } from './engine.ts';

/** What everybody in a country may hear has one room in each, under the same name. */
const countryRoom = (room: string, country: Country) => `${room} ${country}`;

/** The rooms of the service: a connection sits in one room at a time and gets what is sent there. */
export class Rooms {
  readonly #sockets: Server;
  readonly #prefix: string;
  /** Voice and video, over connections of their own. */
  readonly engine: Engine;

  constructor(server: HttpServer, prefix: string) {
    this.#prefix = prefix;
    this.#sockets = new Server(server, { cors: { origin: true }, serveClient: false });
    this.engine = new Engine(this.#sockets.of('/engine'));
    this.#sockets.on('connection', (socket) => {
      socket.on('change_current_room', (wish: unknown, joined?: unknown) => {
        const room = (wish as { room?: unknown } | null)?.room;
        if (typeof room !== 'string' || room === '') return;
        for (const before of socket.rooms) if (before !== socket.id) void socket.leave(before);
        const country = socket.handshake.query['country'] === 'ID' ? 'ID' : 'JP';
        if (room.startsWith('_')) void socket.join(countryRoom(room, country));
        // A client built without a prefix names its own room "+key".
        else void socket.join(room.startsWith('+') ? `${prefix}${room}` : room);
        if (typeof joined === 'function') joined();
      });
    });
  }

  /** Sends one message, as JSON text, to everybody in the room. */
  send(room: string, message: object): void {
    this.#sockets.to(room).emit('add_message', JSON.stringify(message));
  }

  sendToCountry(country: Country, room: string, message: object): void {
    this.send(countryRoom(room, country), message);
  }

  /** The member's own room, where counters arrive. */
  ownRoom(uniqueKey: string): string {
    return `${this.#prefix}+${uniqueKey}`;
  }

  /** The room that two members share; both name it alike. */
  chatRoom(one: string, other: string): string {
    return [one, other].sort().join('+');
  }

  /** How many connections sit in a room now. */
  present(room: string): number {
    return this.#sockets.sockets.adapter.rooms.get(room)?.size ?? 0;
  }

  /** Cuts every connection once, as a network does; clients come back by themselves. */
  cut(): void {
    for (const socket of this.#sockets.sockets.sockets.values()) socket.conn.close();
  }

  async close(): Promise<void> {
    await this.#sockets.close();
  }
}
