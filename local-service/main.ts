import { parseArgs } from 'node:util';
import { startService } from './service.ts';

/**
 * Starts the local service: `node local-service/main.ts [--port 4000] [--host 127.0.0.1] [--client dist/web]`,
 * or the same by the environment: PORT, HOST, CLIENT_FOLDER, WEB_SOCKET_ROOM_PREFIX.
 * Its first line of output is JSON with the address, for scripts that wait for it.
 */
const { values } = parseArgs({
  options: { port: { type: 'string' }, host: { type: 'string' }, client: { type: 'string' } },
});

const wishedPort = values.port ?? process.env['PORT'] ?? '4000';
const port = Number(wishedPort);
if (!Number.isInteger(port) || port < 0 || port > 65_535) {
  console.error(
    `The port "${wishedPort}" is no number from 0 to 65535. Set PORT or --port, or leave it out.`,
  );
  process.exit(1);
}

const service = await startService({
  port,
  host: values.host ?? process.env['HOST'] ?? '127.0.0.1',
  clientFolder: values.client ?? process.env['CLIENT_FOLDER'] ?? 'dist/web',
  roomPrefix: process.env['WEB_SOCKET_ROOM_PREFIX'] || 'local',
});

console.log(
  JSON.stringify({
    address: service.address,
    port: service.port,
    client: service.clientPresent,
    codes: `${service.address}/__local/codes`,
  }),
);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void service.stop().finally(() => process.exit(0)));
}
