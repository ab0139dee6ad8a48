/** Fades out the page's `#splash` element. */
export function hideSplashScreen(): void {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.pointerEvents = 'none';
  splash.animate({ opacity: [1, 0] }, 250).addEventListener('finish', () => splash.remove());
}
