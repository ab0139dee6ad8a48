import { useCallback, useEffect, useState } from 'react';

import { useBriefly } from '@framework/core/hooks/useBriefly';

export interface ReadinessOptions {
  isPageBlocksLoading: boolean;
  /** Tells a page that turned out empty from one that is still awaited. */
  isPageLoaded: boolean;
  /** How many leading blocks must be drawn before the page shows. */
  minConfigurablePageBlocksCount: number;
  onMinPageContentReady?: () => void;
  onFullPageContentReady?: () => void;
}

/** Counts the blocks' reports, so that a page appears in one piece rather than block by block. */
export function useReadinessGate(
  blockCount: number,
  {
    isPageBlocksLoading,
    isPageLoaded,
    minConfigurablePageBlocksCount: leading,
    onMinPageContentReady,
    onFullPageContentReady,
  }: ReadinessOptions,
) {
  const [reports, setReports] = useState({ early: 0, total: 0 });
  const onBlockLoad = useCallback(
    (index: number) =>
      setReports(({ early, total }) => ({
        early: index < leading ? early + 1 : early,
        total: total + 1,
      })),
    [leading],
  );

  const hasAllBlocks = !isPageBlocksLoading && (blockCount > 0 || isPageLoaded);
  const isDrawn = reports.early >= (hasAllBlocks ? Math.min(blockCount, leading) : leading);
  // A block whose picture or web page never loads must not hide the others.
  const isWaiting = useBriefly(!isDrawn && blockCount > 0);
  // A block that comes late must not hide a page that the shopper already reads.
  const [hasOpened, setHasOpened] = useState(false);
  const isOpen = hasOpened || isDrawn || (blockCount > 0 && !isWaiting);
  if (isOpen && blockCount > 0 && !hasOpened) setHasOpened(true);
  const isFullyReady = hasAllBlocks && blockCount > 0 && reports.total === blockCount;

  useEffect(() => {
    if (isOpen) onMinPageContentReady?.();
  }, [isOpen, onMinPageContentReady]);
  useEffect(() => {
    if (isFullyReady) onFullPageContentReady?.();
  }, [isFullyReady, onFullPageContentReady]);

  // The gate stays open when the shopper changes the tab, but the page of the new tab may not have come yet.
  return { isOpen: isOpen && (blockCount > 0 || hasAllBlocks), onBlockLoad };
}
