import { Mixpanel } from 'mixpanel-react-native';

type Properties = Record<string, unknown>;

interface MixpanelClient {
  track(event: string, properties?: Properties): void;
  /** The event's next `track` carries the time since this call. */
  timeEvent(event: string): void;
  identify(userId: string): void;
  /** Properties of the identified user. */
  getPeople(): { set(property: string, value: unknown): void; set(properties: Properties): void };
  reset(): void;
}

/** Without a key the client works but sends nothing. */
export function startMixpanel(key: string): MixpanelClient {
  const client = new Mixpanel(key || 'none', true);
  void client.init(!key);
  return client;
}
