import { registerRootComponent } from 'expo';

import { showInPhoneFrame } from './platform/frame/frame';

// The page around the frame draws a phone and nothing else; the client starts inside.
if (!showInPhoneFrame()) registerRootComponent(require('./app/Root').Root);
