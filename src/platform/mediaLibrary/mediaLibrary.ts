import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { SavePicture } from './contract';

/** Since Android 10 every app may add pictures without asking, but the library does so only since Android 11. */
const needsPermission = () => Platform.OS !== 'android' || Platform.Version < 30;

const mayAdd = async () =>
  !needsPermission() || (await duringSystemSheet(() => requestPermissionsAsync(true))).granted;

export const savePicture: SavePicture = async (address) => {
  try {
    if (!(await mayAdd())) return false;
    // Photo libraries go by the file's ending, which a picture's address needn't have: hence a new JPEG,
    // in the cache that the system empties by itself.
    const picture = await ImageManipulator.manipulate(address).renderAsync();
    const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
    await Asset.create(file.uri);
    return true;
  } catch {
    return false;
  }
};
