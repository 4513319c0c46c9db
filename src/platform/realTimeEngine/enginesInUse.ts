/** The engines of calls and lives that go on: for whoever must not disturb them, and needn't load an engine to know. */
export const enginesInUse = new Set<object>();
