/** Browsers allow sound only after a click: until then the video is muted. */
export function playWithSound(video: HTMLVideoElement) {
  video.play().catch((error: unknown) => {
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') return;
    video.muted = true;
    video.play().catch(() => {}); // it was removed meanwhile
    // In the capture phase, before the page handles the click: it may press the mute button.
    window.addEventListener('click', () => (video.muted = false), { capture: true, once: true });
  });
}
