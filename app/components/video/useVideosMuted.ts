import { isVideosMuted } from '@/config/storageKeys';
import { useAppDispatch, useAppSelector } from '@/store';
import { toggleVideoMute } from '@/store/indicators';
import { setAsyncStorage } from '@/utils/storage';

/** Whether videos inside pages are silent: one state for all of them. */
export function useVideosMuted() {
  const isMuted = useAppSelector(({ indicators }) => indicators.videosMuted);
  const dispatch = useAppDispatch();
  const onToggleMute = () => {
    dispatch(toggleVideoMute());
    setAsyncStorage(isVideosMuted, String(!isMuted)).catch(() => {}); // every start is silent anyway
  };
  return { isMuted, onToggleMute };
}
