/*
 * Connects a host's browser to each viewer's through a signalling socket, and plays picture and
 * sound in one video element per engine. The host answers each viewer's arrival with a new
 * connection and an offer; the viewer builds its connection when that offer comes in. Channel and
 * layer are remembered outside the socket, so every connect can repeat the join. The surface
 * component finds the element through a shared weak map, so an engine can run before it is shown
 * and can move between surfaces.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { localTrack } from './localTrack.web';
import { playWithSound } from './playWithSound.web';
import { openPeer, openVideoSocket, type Layer, type VideoSocket } from './videoChannel.web';
import type * as onPhones from './videoEngine';

export type { VideoEngine } from './videoEngine';

/** The video element of each engine. */
const screens = new WeakMap<onPhones.VideoEngine, HTMLVideoElement>();

/** The host's browser sends picture and sound directly to each viewer's. */
export const openVideoEngine: typeof onPhones.openVideoEngine = ({ role, userId, ...tell }) => {
  const socket = openVideoSocket(userId);
  const screen = document.createElement('video');
  screen.playsInline = true;
  const side = role === 'host' ? sendFrom(screen, socket) : receiveOn(screen, socket, tell);

  let channel: Parameters<onPhones.VideoEngine['join']>[0] | undefined;
  let layer: Layer | undefined;
  let isIn = false;
  // Called by `engine.join` and by each connect, whichever order they come in: the earlier call
  // returns at once, the later one sends the join.
  const join = () => {
    if (!channel || !socket.connected) return;
    const { name, ...seat } = channel;
    socket.emit('join', { channel: name, role, ...seat }, (refusal) => {
      isIn = !refusal;
      // A layer chosen before the server let the user in was only stored, so it is sent now. After
      // a break this repeats the last choice.
      if (isIn && layer) socket.emit('layer', layer);
    });
  };
  socket.on('connect', join); // also after a break
  socket.on('disconnect', () => {
    isIn = false;
  });
  socket.on('report', ({ quality, host }) => {
    // Compared with undefined, because a quality of 0 has to be passed on too.
    if (quality !== undefined) tell.onQuality(quality);
    if (host) tell.onHost?.(host === 'joined');
  });

  let isOpen = true;
  // Runs after the function has returned, even for a viewer, whose promise is already resolved. An
  // engine closed before that reports nothing.
  void side.ready.then(() => {
    if (!isOpen) return;
    tell.onReady();
    tell.onQuality(1);
  });

  const engine: onPhones.VideoEngine = {
    join(wanted) {
      channel = wanted;
      join();
    },
    chooseLayer(_hostId, wanted) {
      layer = wanted;
      if (isIn) socket.emit('layer', wanted);
    },
    setCamera: side.setCamera,
    setMicrophone: side.setMicrophone,
    flipCamera: side.flipCamera,
    // The listeners are removed before the socket disconnects. Otherwise a viewer's own
    // `disconnect` listener would run and report that the host has left.
    close() {
      isOpen = false;
      socket.off().disconnect();
      side.close();
      screen.srcObject = null;
      screen.removeAttribute('src');
      screen.load(); // stops a recorded video
    },
  };
  screens.set(engine, screen);
  return engine;
};

/**
 * A picture of 1280 x 720 goes out as 320 x 180 on the low layer.
 */
const LOW_SCALE = 4; // to the original's width and height

/** The host: camera, microphone, and a connection to each viewer. */
function sendFrom(screen: HTMLVideoElement, socket: VideoSocket) {
  // The tracks being sent at the moment, null while switched off. Viewers who join later start
  // with these.
  const own: Record<'video' | 'audio', MediaStreamTrack | null> = { video: null, audio: null };
  const viewers = new Map<number, ReturnType<typeof openPeer>>();

  const send = (kind: 'video' | 'audio') => (track: MediaStreamTrack | null) => {
    own[kind] = track;
    for (const { peer } of viewers.values()) {
      // The senders come in the order in which `joined` adds the transceivers: video, then audio.
      // `replaceTrack` swaps the track without a new offer, and null sends nothing.
      const [video, audio] = peer.getSenders();
      void (kind === 'video' ? video : audio)?.replaceTrack(track);
    }
    if (kind === 'audio') return;
    screen.srcObject = track && new MediaStream([track]);
    if (track) playWithSound(screen);
  };
  const setVideo = localTrack('video', send('video'));
  const setAudio = localTrack('audio', send('audio'));
  let facingMode: 'user' | 'environment' = 'user';
  let isCameraOn = true;
  const setCamera = async (isOn: boolean) => {
    isCameraOn = isOn;
    // Only the host's own element is mirrored; the track that viewers receive is not.
    screen.style.transform = facingMode === 'user' ? 'scaleX(-1)' : ''; // as in a mirror
    await setVideo(isOn && { facingMode, width: 1280, height: 720 });
    // Told once the track has changed. The variable is read again here, so of two overlapping
    // calls both report the state asked for last.
    for (const viewer of viewers.values()) viewer.tell({ picture: isCameraOn });
  };
  const setMicrophone = (isOn: boolean) => setAudio(isOn && {});

  const leave = (uid: number) => {
    viewers.get(uid)?.peer.close();
    viewers.delete(uid);
  };
  socket.on('joined', ({ uid }) => {
    // The same viewer may join again after a break; the old connection is closed before a new one
    // takes its place.
    leave(uid);
    const viewer = openPeer(socket, uid);
    viewers.set(uid, viewer);
    const stream = new MediaStream(); // keeps picture and sound in sync
    for (const kind of ['video', 'audio'] as const) {
      // Without a track the kind alone is given, so that a sender exists whose track `send` can
      // replace once the camera or microphone is on. Both are added before the offer, which has to
      // describe them.
      viewer.peer.addTransceiver(own[kind] ?? kind, { direction: 'sendonly', streams: [stream] });
    }
    viewer.offer();
    viewer.tell({ picture: isCameraOn });
  });
  socket.on('offline', ({ uid }) => leave(uid));
  socket.on('signal', ({ from, data }) => viewers.get(from)?.hear(data));
  socket.on('layer', ({ from, layer }) => {
    const [video] = viewers.get(from)?.peer.getSenders() ?? [];
    const parameters = video?.getParameters();
    const [encoding] = parameters?.encodings ?? [];
    if (!video || !parameters || !encoding) return;
    // The parameters just read are changed and handed back, as the browser requires. Any layer but
    // "low" sets the scale to 1, which undoes an earlier 4.
    encoding.scaleResolutionDownBy = layer === 'low' ? LOW_SCALE : 1;
    video.setParameters(parameters).catch(() => {}); // the viewer has left meanwhile
  });

  screen.muted = true;
  let isOpen = true;
  return {
    // One after the other, because the browser asks for each of them. The user may leave without
    // answering.
    ready: setCamera(true).then(() => (isOpen ? setMicrophone(true) : undefined)),
    setCamera,
    setMicrophone,
    flipCamera() {
      // Has to change first, because `setCamera` reads it for both the mirroring and the
      // constraints.
      facingMode = facingMode === 'user' ? 'environment' : 'user';
      void setCamera(true);
    },
    close() {
      isOpen = false;
      void setCamera(false);
      void setMicrophone(false);
      // Happens before `setCamera` gets past its await, so no viewer is told that the picture is
      // off. The ids are copied because `leave` removes them from the map.
      [...viewers.keys()].forEach(leave);
    },
  };
}

/** A viewer. For sample streams the back end plays a recorded video. */
function receiveOn(
  screen: HTMLVideoElement,
  socket: VideoSocket,
  { onHost, onPicture }: Pick<Parameters<typeof openVideoEngine>[0], 'onHost' | 'onPicture'>
) {
  let host: ReturnType<typeof openPeer> | undefined;
  const leave = () => {
    host?.peer.close();
    host = undefined;
    onHost?.(false);
  };
  socket.on('joined', ({ role, film }) => {
    if (role !== 'host') return;
    // A film needs no peer connection: the element plays it from its address, over and over.
    if (film) {
      screen.src = film;
      screen.loop = true;
      playWithSound(screen);
    }
    onHost?.(true);
  });
  socket.on('offline', ({ role }) => {
    if (role === 'host') leave();
  });
  socket.on('disconnect', leave); // the server doesn't report who joins or leaves meanwhile
  socket.on('signal', ({ from, data }) => {
    if (data.picture !== undefined) onPicture?.(data.picture);
    if (data.description?.type === 'offer') {
      // Each offer starts a new connection, so a host who comes back replaces the old one. Later
      // signals go to the connection of the latest offer.
      host?.peer.close();
      host = openPeer(socket, from);
      host.peer.ontrack = ({ streams: [stream] }) => {
        // Fires for the video and for the audio track. The host puts both into one stream, so the
        // second event finds it already set and doesn't start playback again.
        if (!stream || screen.srcObject === stream) return;
        screen.srcObject = stream;
        playWithSound(screen);
      };
    }
    host?.hear(data);
  });
  const nothing = () => {};
  return {
    ready: Promise.resolve(),
    setCamera: nothing,
    setMicrophone: nothing,
    flipCamera: nothing,
    // Unlike `leave`, this doesn't call `onHost`: the engine's user is the one who closes it.
    close: () => host?.peer.close(),
  };
}

export const VideoSurface: typeof onPhones.VideoSurface = ({ engine, style }) => {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const screen = screens.get(engine);
    if (!screen || !container.current) return;
    // As a block: an inline element leaves space for a line of text below it, and the page
    // would scroll.
    const fill = { display: 'block', width: '100%', height: '100%', objectFit: 'cover' };
    // Sets only these properties, so the host's mirroring in `transform` stays.
    Object.assign(screen.style, fill);
    container.current.replaceChildren(screen);
    if (screen.src || screen.srcObject) playWithSound(screen); // moving the element has paused it
  }, [engine]);
  return (
    <View style={style}>
      <div ref={container} style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
};
