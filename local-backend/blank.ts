/** The default fields of new records, for the calls and for the sample data. */
import type { Notification, Publisher } from '../app/models/records';
import { StreamStatus, type StoredLivestream, type StoredUser } from './stored';

export const blankUser = (): Omit<StoredUser, 'id'> => ({
  name: '',
  user_name: '',
  avatar: null,
  address: '',
  description: '',
  softlink: null,
  email: '',
  mobile: '',
  ban_status: 0,
  blocked: [],
  last_update_user_name: null,
  gc_onboarding_day: 0,
  is_group_leader: false,
  is_home_chef_achievement_unlocked: false,
  has_completed_livestream_tour: false,
  onboarding_data: null,
  subscribed_to_topic: '',
  device_id: '',
  device_type: null,
  password: '',
  sources: [],
  confirmed: true,
  apple_id: null,
  facebook_id: null,
  language: 'en',
  active: false,
});

export const blankPublisher: Publisher = {
  id: 0,
  name: '',
  user_id: null,
  user: null,
  image: null,
  is_featured: null,
  seller_id: null,
  softlink: null,
};

/** Not the user's own id: an app that mixes up the two would show another person. */
export const publisherIdOf = (userId: number) => 10_000 + userId;

/** A user as the publisher of a recipe. */
export const publisherOf = ({ id, name, avatar, softlink }: StoredUser): Publisher => ({
  ...blankPublisher,
  id: publisherIdOf(id),
  name,
  user_id: id,
  user: { avatar },
  softlink,
});

export const blankStream = (): Omit<
  StoredLivestream,
  'id' | 'user_id' | 'title' | 'thumbnail' | 'channelName'
> => ({
  caption: '',
  products: '[]',
  start_date: null,
  status: StreamStatus.created,
  type: 1,
  duration: 0,
  highest_views: 0,
  reactions: 0,
  recorded_file: null,
  began: null,
  ping: null,
  deleted: false,
});

/** An entry of an inbox. */
export const blankEntry = (): Omit<Notification, 'id' | 'type' | 'created_at'> => ({
  is_read: false,
  is_global_read: false,
  title: null,
  body: '',
  clickable_text: null,
  picture: null,
  liked_user: null,
  challenge_id: null,
  challenge: null,
  review_id: null,
  review: null,
  recipe_id: null,
  recipe: null,
  event_id: null,
  event: null,
  live_streaming_id: null,
  occasion_id: null,
});
