/*
 * Connects tests to the service's `/engine` over websocket and keeps each socket in one list, so
 * that a later call can close them together.
 */
import { io } from 'socket.io-client';
import type { Socket } from 'socket.io-client';
import type { Service } from '../service.ts';
import type { Json } from './client.ts';

const engines: Socket[] = [];
export const closeEngines = () => engines.splice(0).forEach((engine) => engine.close());

/** Goes into a channel, as the client's engine does. */
export async function enterChannel(service: Service, wish: object) {
  const socket = io(`${service.address}/engine`, { transports: ['websocket'], forceNew: true });
  engines.push(socket);
  const heard: Json[] = [];
  for (const name of ['joined', 'left', 'signal']) socket.on(name, (about) => heard.push([name, about]));
  // No answer within 2 seconds rejects, so a silent engine fails the test.
  const answer = await socket.timeout(2000).emitWithAck('join', wish);
  return { socket, heard, answer };
}
