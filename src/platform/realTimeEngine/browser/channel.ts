import type { Socket } from 'socket.io-client';

import { settings } from '@/platform/settings/settings';

import type { Signal } from './peer';

/** Somebody else in a channel. */
export interface Presence {
  user_id: number;
  sends: boolean;
  /** Stands for a member whom the service plays: there is nobody to connect to. */
  picture?: string;
}

interface ChannelListener {
  onJoined: (other: Presence) => void;
  onLeft: (other: Presence) => void;
  onSignal: (from: number, signal: Signal) => void;
  /** The line broke, or the service has ended the channel. */
  onClosed: (isOver: boolean) => void;
}

export interface ChannelWish {
  channel: string;
  token: string;
  user_id: number;
  sends: boolean;
}

const patienceMs = 10_000;

/** The connection over which the service lets a member into a channel and tells who is there. */
export class Channel {
  private constructor(private readonly socket: Socket) {}

  static async open({ onJoined, onLeft, onSignal, onClosed }: ChannelListener): Promise<Channel> {
    // Nobody needs this code before the first call.
    const { io } = await import('socket.io-client');
    const socket = io(new URL('/engine', settings.WEB_SOCKET_API_URL).href, {
      transports: ['websocket'],
      forceNew: true,
      // Whoever's connection breaks has left: coming back is a new joining.
      reconnection: false,
      timeout: patienceMs,
    });
    socket.on('joined', onJoined);
    socket.on('left', onLeft);
    socket.on('signal', ({ from, data }: { from: number; data: Signal }) => onSignal(from, data));
    await new Promise<void>((resolve, reject) => {
      socket.once('connect', resolve);
      socket.once('connect_error', reject);
    });
    socket.on('disconnect', (reason) => onClosed(reason === 'io server disconnect'));
    return new Channel(socket);
  }

  /** Resolves to who is there already. */
  async join(wish: ChannelWish): Promise<Presence[]> {
    const answer: { others?: Presence[]; error?: string } = await this.socket
      .timeout(patienceMs)
      .emitWithAck('join', wish);
    if (!answer.others) throw new Error(answer.error);
    return answer.others;
  }

  signal(to: number, data: Signal): void {
    this.socket.emit('signal', { to, data });
  }

  close(): void {
    this.socket.removeAllListeners();
    this.socket.disconnect();
  }
}
