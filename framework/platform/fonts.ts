/*
 * Registers fonts through Expo, and reads one as base64 once its asset is downloaded, from the
 * local copy if there is one.
 */
import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import { loadAsync } from 'expo-font';

/** Registers font files under their family names. */
export function loadFonts(files: Record<string, number>): Promise<void> {
  return loadAsync(files);
}

export async function readFontAsBase64(file: number): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(file).downloadAsync();
  return new File(localUri ?? uri).base64();
}
