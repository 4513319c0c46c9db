/*
 * Supplies the answers of React Native's native modules, in the shape each platform calls them.
 * Requests of the client go out through `fetch` and come back as events by way of `emit`, tied
 * together by their id. Failed requests, exceptions and crash reports all end in `report`.
 */
import type { Platform } from './nativeSources.ts';
import type { Answers, Report } from './standIn.ts';
import { screen } from './views.ts';

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: { string?: string };
}

interface CaughtError {
  errorClass: string;
  errorMessage: string;
  stacktrace: { method: string; file: string; lineNumber: number; columnNumber: number }[];
}

/** Hands an event to the listeners in JavaScript. */
export type Emit = (event: string, body: unknown) => void;

/** Sends what the client asks for to the service, and tells it of the reply as the native side does. */
async function send(id: number, { method, url, headers, data }: Request, emit: Emit, report: Report) {
  try {
    const reply = await fetch(url, { method, headers, body: data.string });
    // `fetch` rejects only when no reply arrives, so a status such as 404 has to be reported here.
    // The client still receives that reply through the events below.
    if (!reply.ok) report(`${method} ${url} answered ${reply.status}`);
    emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), reply.url]);
    emit('didReceiveNetworkData', [id, await reply.text()]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    report(`${method} ${url} failed: ${String(error)}`);
    // Also reached when the body breaks off after the response was announced, so the request is
    // still closed, with an error in place of null.
    emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
}

/** What React Native's own modules answer where the client needs more than nothing. */
export function reactNativeAnswers(platform: Platform, report: Report, emit: Emit): Record<string, Answers> {
  const window = { ...screen, scale: 3, fontScale: 1 };
  // Used for iOS alone, where the native side picks the id: the first request gets 1. On Android
  // the client brings its own.
  let lastRequest = 0;
  return {
    DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    NativeMicrotasksCxx: { queueMicrotask },
    ExceptionsManager: {
      reportException: ({ message, extraData }: { message: string; extraData?: { rawStack?: string } }) =>
        report(`exception: ${message}\n${extraData?.rawStack ?? ''}`),
    },
    BugsnagReactNative: {
      configure: () => ({ apiKey: 'key', enabledErrorTypes: {}, endpoints: {} }),
      getPayloadInfo: async () => ({}),
      dispatch: async ({ errors }: { errors: CaughtError[] }) => {
        for (const { errorClass, errorMessage, stacktrace } of errors) {
          // Written like lines of an engine's stack, so that a reader of stacks can find
          // `file:line:column` in them.
          const lines = stacktrace.map(
            (at) => `    at ${at.method} (${at.file}:${at.lineNumber}:${at.columnNumber})`,
          );
          report([`crash report: ${errorClass}: ${errorMessage}`, ...lines].join('\n'));
        }
      },
    },
    Networking: {
      sendRequest:
        platform === 'ios'
          ? (request: Request, answer: (id: number) => void) => {
              // The client learns the id before any event can carry it, because `send` emits
              // nothing until `fetch` has settled.
              answer(++lastRequest);
              void send(lastRequest, request, emit, report);
            }
          : (method: string, url: string, id: number, headers: [string, string][], data: Request['data']) =>
              void send(id, { method, url, headers: Object.fromEntries(headers), data }, emit, report),
    },
  };
}
