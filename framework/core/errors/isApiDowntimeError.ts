import type { ErrorTexts } from '../requests/errorTexts';
import { RequestError } from './RequestError';

/** The gateway answers 500 while the loyalty service behind it is down. */
export const isApiDowntimeError = (texts?: ErrorTexts | null) =>
  texts?.originalError instanceof RequestError && texts.originalError.status === 500;
