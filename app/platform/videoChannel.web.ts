/** WebRTC signalling between browsers, through the local back end. */
import { io, type Socket } from 'socket.io-client';

import { apiUrl } from '@/config/addresses';
import { LOGIN_TOKEN_STORAGE_KEY } from '@/config/storageKeys';

import { credentialStore } from './credentialStore';

type Role = 'host' | 'audience';
export type Layer = 'high' | 'low';

/** A message from one browser to the other. */
interface Signal {
  description?: RTCSessionDescriptionInit;
  candidate?: RTCIceCandidateInit;
  picture?: boolean; // whether the host's camera is on
}

interface FromServer {
  joined: (who: { uid: number; role: Role; film?: string }) => void;
  offline: (who: { uid: number; role: Role }) => void;
  signal: (said: { from: number; data: Signal }) => void;
  layer: (wish: { from: number; layer: Layer }) => void;
  report: (about: { quality?: number; host?: 'joined' | 'offline' }) => void;
}

interface Seat {
  channel: string;
  token: string;
  uid: number;
  role: Role;
}

interface ToServer {
  join: (seat: Seat, answer: (refusal: string | null) => void) => void;
  signal: (said: { to: number; data: Signal }) => void;
  layer: (layer: Layer) => void;
}

export type VideoSocket = Socket<FromServer, ToServer>;

export const openVideoSocket = (userId: number): VideoSocket =>
  io(`${apiUrl}/video`, {
    forceNew: true, // the chat's connection closes at sign-out
    transports: ['websocket'],
    auth: (use) => {
      void credentialStore
        .get(LOGIN_TOKEN_STORAGE_KEY)
        .then((token) => use({ userId: String(userId), token }));
    },
  });

/** The connection to one other browser. */
export function openPeer(socket: VideoSocket, uid: number) {
  const peer = new RTCPeerConnection();
  const tell = (data: Signal) => socket.emit('signal', { to: uid, data });
  peer.onicecandidate = ({ candidate }) => {
    if (candidate) tell({ candidate: candidate.toJSON() });
  };
  /** Sends an offer or an answer, whichever is due. */
  const describe = async () => {
    await peer.setLocalDescription();
    if (peer.localDescription) tell({ description: peer.localDescription.toJSON() });
  };
  const listen = async ({ description, candidate }: Signal) => {
    if (candidate) return peer.addIceCandidate(candidate);
    if (!description) return;
    await peer.setRemoteDescription(description);
    if (description.type === 'offer') await describe();
  };
  const untilClosed = () => {}; // closing it midway makes these fail
  return {
    peer,
    tell,
    offer: () => void describe().catch(untilClosed),
    hear: (signal: Signal) => void listen(signal).catch(untilClosed),
  };
}
