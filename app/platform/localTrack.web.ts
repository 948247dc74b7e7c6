/** The user's camera or microphone. `use` gets its track, and null whenever it is off or can't be had. */
export function localTrack(kind: 'video' | 'audio', use: (track: MediaStreamTrack | null) => void) {
  let track: MediaStreamTrack | undefined;
  let wish = 'false'; // as text, to tell whether it is the same

  /** Off means that its light goes out, too. */
  return async (wanted: MediaTrackConstraints | false) => {
    const now = JSON.stringify(wanted);
    if (now === wish) return;
    wish = now;
    track?.stop();
    track = undefined;
    use(null);
    if (!wanted) return;
    const got = await ask({ [kind]: wanted }).catch(() => undefined); // there is none, or the user refuses
    if (!got) return;
    if (wish !== now) return got.stop(); // switched again meanwhile
    track = got;
    use(got);
  };
}

async function ask(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints);
  return stream.getTracks()[0];
}
