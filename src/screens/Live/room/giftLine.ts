/** A piece of a gift's line: words, the sender's name, or the gift's picture. */
type Piece = { text: string } | 'name' | 'picture';

/** The service's template has its places between two marks, such as "@@user_name@@". */
export const piecesOf = (template: string): Piece[] =>
  template
    .split('@@')
    .filter((piece) => piece !== '')
    .map((piece) => (piece === 'user_name' ? 'name' : piece === 'gift' ? 'picture' : { text: piece }));
