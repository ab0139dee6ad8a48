import type { UnderMenuProps } from './UnderMenu';

/** The browser's focus may still be on the page, which must not be hidden then. */
export const UnderMenu = ({ children }: UnderMenuProps) => children;
