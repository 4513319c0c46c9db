/*
 * The browser's store of plain entries, in a database named 'quorel'.
 */
import { createBrowserStore } from './browserStore';
import type { Storage } from './contract';

export const storage: Storage = createBrowserStore('quorel');
