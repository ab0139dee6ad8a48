import { restartOverlay } from './standIns/restartOverlay';

/** The page's `#splash` element stays by itself. After a restart the loader goes on covering it. */
export function holdSplashScreen(): void {
  restartOverlay.resume();
}

export function hideSplashScreen(): void {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.pointerEvents = 'none';
  splash.animate({ opacity: [1, 0] }, 250).addEventListener('finish', () => splash.remove());
}
