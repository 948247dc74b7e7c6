/*
 * Brings the device's push topics and registration in line with the user, language, diet and chat
 * rooms. Each concern has its own effect, so a change resends only what depends on it. The calls
 * run in the background and the hook returns nothing.
 */
import { useEffect } from 'react';

import { setUserProfile } from '@/api/users';
import { FCM_TOPICS } from '@/config/constants';
import { useCountryCheck } from '@/hooks/useCountryCheck';
import { useIsVegetarian } from '@/hooks/useIsVegetarian';
import {
  clearNotifications,
  onPushToken,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@/platform/pushMessages';
import { defaultLanguage, getLanguage } from '@/services/country';
import { registerDevice } from '@/services/pushDevice';
import { useOwnId } from '@/store/ownId';

import { followRooms } from './roomTopics';

// Failures are ignored: all this is sent again at the next start.
const quietly = (calls: Promise<unknown>[]) => void Promise.allSettled(calls);

/**
 * Registers this device for the user's push messages. `roomIds` is undefined until the rooms have
 * loaded.
 */
export function useInitialFCM(roomIds: string[] | undefined) {
  const userId = useOwnId();
  const isVegetarian = useIsVegetarian();
  const country = useCountryCheck();
  const language = country ? getLanguage(country) : defaultLanguage;

  useEffect(() => {
    if (userId !== undefined) topicSubscription(language, userId);
  }, [language, userId]);

  // Joined to a text, because a new array with the same ids would run the effect again.
  const rooms = roomIds?.join();
  useEffect(() => {
    // Undefined must not become an empty list, which would unsubscribe from all rooms. An empty
    // text needs its own case, since splitting it gives one empty id instead of none.
    if (rooms !== undefined) quietly([followRooms(rooms ? rooms.split(',') : [])]);
  }, [rooms]);

  useEffect(() => {
    quietly([
      subscribeToTopic(FCM_TOPICS.CHALLENGES),
      subscribeToTopic(FCM_TOPICS.GLOBAL),
      clearNotifications(),
    ]);
  }, []);

  useEffect(() => {
    const change = isVegetarian ? subscribeToTopic : unsubscribeFromTopic;
    quietly([change(FCM_TOPICS.VEGETARIAN)]);
  }, [isVegetarian]);

  useEffect(() => {
    if (userId === undefined) return undefined;
    const register = () => quietly([registerDevice(userId)]);
    register();
    // Registers again with every new token, until the effect's cleanup for another user.
    return onPushToken(register);
  }, [userId]);
}

function topicSubscription(language: 'en' | 'id', userId: number) {
  const topic = `${language}_${FCM_TOPICS.GLOBAL_2}`;
  // The other language's topic is left, or a switch from "en" to "id" would bring messages in
  // both.
  const other = `${language === 'en' ? 'id' : 'en'}_${FCM_TOPICS.GLOBAL_2}`;
  quietly([
    setUserProfile(userId, { subscribed_to_topic: topic }),
    subscribeToTopic(topic),
    unsubscribeFromTopic(other),
  ]);
}
