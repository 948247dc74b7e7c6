/** The user's camera or microphone. `use` gets its track; null while it is off or not available. */
export function localTrack(kind: 'video' | 'audio', use: (track: MediaStreamTrack | null) => void) {
  let track: MediaStreamTrack | undefined;
  let wish = 'false'; // as text, to tell whether it is the same

  /** Turning it off stops the track, so that its light goes out, too. */
  return async (wanted: MediaTrackConstraints | false) => {
    const now = JSON.stringify(wanted);
    if (now === wish) return;
    wish = now;
    track?.stop();
    track = undefined;
    use(null);
    if (!wanted) return;
    // No such device, or the user refuses.
    const got = await ask({ [kind]: wanted }).catch(() => undefined);
    if (!got) return;
    if (wish !== now) return got.stop(); // switched off again meanwhile
    track = got;
    use(got);
  };
}

async function ask(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  return stream.getTracks()[0];
}
