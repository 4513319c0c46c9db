import { createBrowserStore } from '../storage/browserStore';
import type { Secrets } from './contract';

/** A browser has no safer place than this; here secrets at least never mix with the plain entries. */
const store = createBrowserStore('quorel-secrets');

export const secrets: Secrets = { get: store.getItem, set: store.setItem, remove: store.removeItem };
