import type { StyleProp, ViewStyle } from 'react-native';
import {
  ChannelProfileType,
  ClientRoleType,
  createAgoraRtcEngine,
  RemoteVideoState,
  RenderModeType,
  RtcSurfaceView,
  SimulcastStreamMode,
  VideoStreamType,
  type IRtcEngineEventHandler,
} from 'react-native-agora';

import { agoraAppId } from '@/config/addresses';

import { requestCameraPermission } from './cameraPermission';

interface VideoEngineOptions {
  role: 'host' | 'audience';
  userId: number; // who is signed in
  /** The host's camera picture is visible. */
  onReady: () => void;
  onFailure: (error: unknown) => void;
  /** 1 is the best, 6 means disconnected. 0 and all above are unknown. */
  onQuality: (quality: number) => void;
  onHost?: (isThere: boolean) => void;
  /** The host has turned the camera on or off. */
  onPicture?: (isShown: boolean) => void;
}

export interface VideoEngine {
  join: (channel: { name: string; token: string; uid: number }) => void;
  /** Which of the host's two video streams to receive. */
  chooseLayer: (hostId: number, layer: 'high' | 'low') => void;
  setCamera: (isOn: boolean) => void;
  setMicrophone: (isOn: boolean) => void;
  flipCamera: () => void;
  /**
   * Leaves the channel and releases camera and microphone, at any stage. No callbacks after this.
   */
  close: () => void;
}

/** The library has one engine for the whole app: the next user of it waits until it is released. */
let free = Promise.resolve();

const BITRATE = 100_000; // bits per second

/** Live video: sends or receives the host's picture and sound. */
export function openVideoEngine({ role, ...tell }: VideoEngineOptions): VideoEngine {
  const engine = createAgoraRtcEngine();
  const isHost = role === 'host';
  const handler: IRtcEngineEventHandler = {
    onLastmileQuality: (quality) => tell.onQuality(quality),
    onLastmileProbeResult: () => void engine.stopLastmileProbeTest(),
    onNetworkQuality: (_connection, _uid, sending) => tell.onQuality(sending),
    onUserJoined: () => tell.onHost?.(true),
    onUserOffline: () => tell.onHost?.(false),
    onRemoteVideoStateChanged: (_connection, _uid, state) =>
      tell.onPicture?.(state !== RemoteVideoState.RemoteVideoStateStopped),
  };

  const setUp = () => {
    need(engine.initialize({ appId: agoraAppId }));
    engine.registerEventHandler(handler);
    need(engine.enableVideo());
    need(engine.setChannelProfile(ChannelProfileType.ChannelProfileLiveBroadcasting));
    if (isHost) {
      engine.setDualStreamMode(SimulcastStreamMode.EnableSimulcastStream);
      engine.startPreview();
    }
    engine.startLastmileProbeTest({
      probeUplink: true,
      probeDownlink: true,
      expectedUplinkBitrate: BITRATE,
      expectedDownlinkBitrate: BITRATE,
    });
  };

  let state: 'waiting' | 'open' | 'closed' = 'waiting';
  let endUse = () => {};
  const use = new Promise<void>((done) => {
    endUse = done;
  });
  void free.then(async () => {
    try {
      // The permission may be missing when a stream is opened from a list.
      if (isHost) await requestCameraPermission();
      if (state === 'closed') return;
      state = 'open';
      setUp();
      tell.onReady();
    } catch (error) {
      tell.onFailure(error);
    }
  });
  free = free.then(() => use);

  const whileOpen =
    <Order extends unknown[]>(carryOut: (...order: Order) => void) =>
    (...order: Order) => {
      if (state === 'open') carryOut(...order);
    };
  return {
    join: whileOpen(({ name, token, uid }) => {
      // Without the preview the host's own picture wouldn't render.
      engine.joinChannel(token, name, uid, {
        clientRoleType: isHost
          ? ClientRoleType.ClientRoleBroadcaster
          : ClientRoleType.ClientRoleAudience,
        publishCameraTrack: isHost,
        publishMicrophoneTrack: isHost,
      });
    }),
    chooseLayer: whileOpen((hostId, layer) => {
      const { VideoStreamHigh, VideoStreamLow } = VideoStreamType;
      engine.setRemoteVideoStreamType(hostId, layer === 'high' ? VideoStreamHigh : VideoStreamLow);
    }),
    setCamera: whileOpen((isOn) => {
      engine.enableLocalVideo(isOn);
      // The library doesn't publish it again by itself.
      engine.updateChannelMediaOptions({ publishCameraTrack: isOn });
    }),
    setMicrophone: whileOpen((isOn) => void engine.enableLocalAudio(isOn)),
    flipCamera: whileOpen(() => void engine.switchCamera()),
    close() {
      if (state === 'open') {
        engine.leaveChannel();
        if (isHost) engine.stopPreview();
        engine.unregisterEventHandler(handler);
        engine.release();
      }
      state = 'closed';
      endUse();
    },
  };
}

/** The library returns a number below 0 for an error, or nothing if it can't be reached. */
function need(answer: number) {
  if (!(answer >= 0)) throw new Error(`The video engine refuses: ${answer}`);
}

interface VideoSurfaceProps {
  engine: VideoEngine;
  hostId?: number; // without it the own camera shows
  style?: StyleProp<ViewStyle>;
}

/** Fills its box with the video and crops the rest. */
export const VideoSurface = ({ hostId = 0, style }: VideoSurfaceProps) => (
  <RtcSurfaceView
    canvas={{ uid: hostId, renderMode: RenderModeType.RenderModeHidden }}
    style={style}
  />
);
