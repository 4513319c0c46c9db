/**
 * Phones tell a row of its size where it stands by then. This file ends as the browser's does, or the bundler would take
 * it there, too.
 */
export const Cell = undefined;
