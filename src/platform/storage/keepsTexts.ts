/*
 * Registers one test that any store of texts can be put through, whether or not it can list its
 * keys.
 */
import type { Storage } from './contract';

/** What every store of texts owes to whoever uses it. */
export function keepsTexts(store: Omit<Storage, 'getAllKeys'>) {
  it('gives back what it was given, until that is replaced or removed', async () => {
    await expect(store.getItem('draft')).resolves.toBeNull();
    await store.setItem('draft', 'こんにちは 👋');
    // An empty text is an entry like any other: a store that took it for nothing would give null
    // below.
    await store.setItem('empty', '');
    await expect(store.getItem('draft')).resolves.toBe('こんにちは 👋');
    await expect(store.getItem('empty')).resolves.toBe('');
    await store.setItem('draft', 'later');
    await expect(store.getItem('draft')).resolves.toBe('later');
    await store.removeItem('draft');
    // Removing what was never there has to resolve as well.
    await store.removeItem('neverThere');
    await expect(store.getItem('draft')).resolves.toBeNull();
  });
}
