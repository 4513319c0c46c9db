export default {
  SaveImage: 'Save image',
  Cancel: 'Cancel',
};
