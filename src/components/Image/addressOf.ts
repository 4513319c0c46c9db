/** The bundler gives browsers the client's own pictures as records with an address, just as remote ones. */
export function addressOf(source: unknown): string | undefined {
  if (typeof source === 'string') return source || undefined;
  const first: unknown = Array.isArray(source) ? source[0] : source;
  const uri = typeof first === 'object' && first !== null && 'uri' in first ? first.uri : undefined;
  return typeof uri === 'string' && uri ? uri : undefined;
}
