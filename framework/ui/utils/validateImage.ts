/**
 * Checks a picked image's details and its size separately; a missing or zero `fileSize` fails
 * both, and exactly `maxBytes` passes.
 */
interface PickedImage {
  fileSize?: number;
  width?: number;
  height?: number;
}

export const validateImage = (image: PickedImage | null | undefined, maxBytes: number) => ({
  isImageValid: Boolean(image?.fileSize && image.width && image.height),
  isImageSizeValid: Boolean(image?.fileSize && image.fileSize <= maxBytes),
});
