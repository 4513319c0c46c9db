import { errorCode, Refusal } from '../core/reply.ts';

export interface Folder {
  id: number;
  name: string;
}

interface Favorite {
  about: number;
  folderId: number;
  at: string;
}

interface Shelf {
  folders: Folder[];
  /** The newest last. */
  favorites: Favorite[];
}

const mostFolders = 4;

/** Whom members keep, each in one of the keeper's folders. Everybody begins with one folder and keeps at least one. */
export class Favorites {
  readonly #shelves = new Map<number, Shelf>();
  readonly #firstFolder: (keeper: number) => string;
  #nextFolder = 1;

  constructor(firstFolder: (keeper: number) => string) {
    this.#firstFolder = firstFolder;
  }

  #shelf(keeper: number): Shelf {
    let shelf = this.#shelves.get(keeper);
    if (!shelf) {
      shelf = { folders: [{ id: this.#nextFolder++, name: this.#firstFolder(keeper) }], favorites: [] };
      this.#shelves.set(keeper, shelf);
    }
    return shelf;
  }

  #folder(keeper: number, id: number): Folder {
    const folder = this.#shelf(keeper).folders.find((candidate) => candidate.id === id);
    if (!folder) throw new Refusal('missing', errorCode.notFound, 404);
    return folder;
  }

  folders(keeper: number): Folder[] {
    return this.#shelf(keeper).folders;
  }

  createFolder(keeper: number, name: string): Folder {
    const { folders } = this.#shelf(keeper);
    if (folders.length >= mostFolders) throw new Refusal('tooManyFolders', errorCode.denied);
    const folder = { id: this.#nextFolder++, name };
    folders.push(folder);
    return folder;
  }

  renameFolder(keeper: number, id: number, name: string): void {
    this.#folder(keeper, id).name = name;
  }

  /** Whoever lay in the folder moves to the first one that is left. */
  deleteFolder(keeper: number, id: number): void {
    const shelf = this.#shelf(keeper);
    const gone = this.#folder(keeper, id);
    const left = shelf.folders.filter((folder) => folder !== gone);
    if (!left[0]) throw new Refusal('lastFolder', errorCode.denied);
    for (const favorite of shelf.favorites) if (favorite.folderId === id) favorite.folderId = left[0].id;
    shelf.folders = left;
  }

  /** Keeps the member in a folder, the first one when none is named; who was kept already moves there. */
  keep(keeper: number, about: number, folderId?: number): void {
    const shelf = this.#shelf(keeper);
    const folder = folderId ? this.#folder(keeper, folderId) : shelf.folders[0]!;
    const held = shelf.favorites.find((favorite) => favorite.about === about);
    if (held) held.folderId = folder.id;
    else shelf.favorites.push({ about, folderId: folder.id, at: new Date().toISOString() });
  }

  drop(keeper: number, about: number): void {
    const shelf = this.#shelf(keeper);
    shelf.favorites = shelf.favorites.filter((favorite) => favorite.about !== about);
  }

  has(keeper: number, about: number): boolean {
    return this.#shelves.get(keeper)?.favorites.some((favorite) => favorite.about === about) ?? false;
  }

  /** Whom the member keeps, the newest first; of one folder only if it is named. */
  of(keeper: number, folderId?: number): number[] {
    return this.#shelf(keeper)
      .favorites.filter((favorite) => !folderId || favorite.folderId === folderId)
      .map((favorite) => favorite.about)
      .reverse();
  }

  /** How many keep this member. */
  count(about: number): number {
    let count = 0;
    for (const { favorites } of this.#shelves.values()) {
      if (favorites.some((favorite) => favorite.about === about)) count += 1;
    }
    return count;
  }
}
