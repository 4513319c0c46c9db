/** The sizes of the pictures that ship with the client. React Native exports it without types. */
declare module 'react-native/asset-registry' {
  export function getAssetByID(id: number): { width?: number; height?: number } | undefined;
}
