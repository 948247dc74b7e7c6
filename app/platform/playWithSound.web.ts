/** Browsers allow sound only once the user has touched the page. */
export function playWithSound(video: HTMLVideoElement) {
  video.play().catch((error: unknown) => {
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') return;
    video.muted = true;
    video.play().catch(() => {}); // it is gone already
  });
}
