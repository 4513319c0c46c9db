/**
 * English text for sorting favorites into folders: a menu, then a dialog and a closing message for
 * creating, renaming and deleting. The name limit comes in through length, but the limit of 4
 * folders is written into newFolder.Error, so changing it means editing each language.
 */
export default {
  Select: 'Choose a folder',
  Create: 'New folder',
  Rename: 'Rename this folder',
  Delete: 'Delete this folder',
  Move: 'Move to another folder',
  RemoveFavorite: 'Remove from favorites',
  InputNameError: 'A name can have up to {{length}} letters',
  order: {
    Asc: 'Oldest first',
    Desc: 'Newest first',
  },
  newFolder: {
    dialog: {
      Title: 'Name of the new folder',
      Button: 'Create',
    },
    Done: 'Folder created',
    Error: 'You can have up to 4 folders',
  },
  renameFolder: {
    dialog: {
      Title: 'New name of the folder',
      Button: 'Save',
    },
    Done: 'Folder renamed',
  },
  deleteFolder: {
    dialog: {
      Title: 'Delete “{{name}}”?',
      Caption: 'This can’t be undone.',
      Button: 'Delete',
    },
    Done: 'Folder deleted',
  },
  moveFolder: {
    ContextTitle: 'Move to which folder?',
    Done: 'Moved',
  },
};
