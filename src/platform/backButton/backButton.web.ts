import type { OnBackButton } from './contract';

/** A page has no such button: the browser's own one leaves the page. */
export const onBackButton: OnBackButton = () => () => undefined;
