import { Asset } from 'expo-asset';

const addressOf = (file: number) => Asset.fromModule(file).uri;

export async function loadFonts(files: Record<string, number>): Promise<void> {
  const loads = Object.entries(files).map(([family, file]) => {
    // Each family has a single weight. Claiming all of them stops the browser from faking a bolder one.
    const face = new FontFace(family, `url("${addressOf(file)}")`, { weight: '100 900' });
    document.fonts.add(face);
    return face.load();
  });
  await Promise.all(loads);
}

export async function readFontAsBase64(file: number): Promise<string> {
  const response = await fetch(addressOf(file));
  if (!response.ok) throw new Error(`A font file could not be read (${response.status})`);
  const blob = await response.blob();

  // A reader encodes off the main thread.
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () =>
      resolve(
        typeof reader.result === 'string'
          ? reader.result.slice(reader.result.indexOf(',') + 1)
          : '',
      );
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
