import { Mixpanel } from 'mixpanel-react-native';

type Properties = Record<string, unknown>;

interface MixpanelClient {
  track(event: string, properties?: Properties): void;
  /** The next `track` of this event has the time since this call. */
  timeEvent(event: string): void;
  identify(userId: string): void;
  /** The current user's properties. */
  getPeople(): { set(property: string, value: unknown): void; set(properties: Properties): void };
  reset(): void;
}

/** Without a key nothing is sent. */
export function startMixpanel(key: string): MixpanelClient {
  const client = new Mixpanel(key || 'none', true);
  void client.init(!key);
  return client;
}
