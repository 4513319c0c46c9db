/**
 * Indonesian text for sorting favorites into folders. Asc means oldest first and Desc newest
 * first, so the labels must keep to that order. The delete dialog puts the folder's name between
 * quotes through the name placeholder and warns that the folder can't be brought back.
 */
export default {
  Select: 'Pilih folder',
  Create: 'Folder baru',
  Rename: 'Ganti nama folder ini',
  Delete: 'Hapus folder ini',
  Move: 'Pindahkan ke folder lain',
  RemoveFavorite: 'Hapus dari favorit',
  InputNameError: 'Nama folder paling panjang {{length}} huruf',
  order: {
    Asc: 'Terlama dulu',
    Desc: 'Terbaru dulu',
  },
  newFolder: {
    dialog: {
      Title: 'Nama folder baru',
      Button: 'Buat',
    },
    Done: 'Folder dibuat',
    Error: 'Kamu bisa punya paling banyak 4 folder',
  },
  renameFolder: {
    dialog: {
      Title: 'Nama baru folder',
      Button: 'Simpan',
    },
    Done: 'Nama folder diganti',
  },
  deleteFolder: {
    dialog: {
      Title: 'Hapus “{{name}}”?',
      Caption: 'Folder yang dihapus tidak bisa dikembalikan.',
      Button: 'Hapus',
    },
    Done: 'Folder dihapus',
  },
  moveFolder: {
    ContextTitle: 'Pindahkan ke folder mana?',
    Done: 'Sudah dipindahkan',
  },
};
