import { showInPhoneFrame } from './platform/frame/frame';

function start(): void {
  const { registerRootComponent } = require('expo') as typeof import('expo');
  registerRootComponent(require('./app/Root').Root);
}

// The page around the frame draws a phone and nothing else; the client starts inside.
if (!showInPhoneFrame()) {
  // A browser parses the whole bundle again for every exception that a library throws and catches while
  // the bundle's own line still runs: a fifth of the time to the first screen.
  if (process.env.EXPO_OS === 'web') queueMicrotask(start);
  else start();
}
