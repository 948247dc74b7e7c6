/** Browsers allow sound only once the user has touched the page; until then the film is silent. */
export function playWithSound(video: HTMLVideoElement) {
  video.play().catch((error: unknown) => {
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') return;
    video.muted = true;
    video.play().catch(() => {}); // it is gone already
    // Before the page hears of it: the touch may be for silence.
    window.addEventListener('click', () => (video.muted = false), { capture: true, once: true });
  });
}
