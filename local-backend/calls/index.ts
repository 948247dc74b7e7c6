/** Every call that needs a token, but for uploads. */
import type { Calls } from '../call';
import { brands } from './brands';
import { challenges } from './challenges';
import { comments } from './comments';
import { events } from './events';
import { feed } from './feed';
import { grocery } from './grocery';
import { groupChat } from './groupChat';
import { livestreams } from './livestreams';
import { notifications } from './notifications';
import { posts } from './posts';
import { recipeLists } from './recipeLists';
import { recipes } from './recipes';
import { tags } from './tags';
import { users } from './users';

export const calls: Calls = {
  ...brands,
  ...challenges,
  ...comments,
  ...events,
  ...feed,
  ...grocery,
  ...groupChat,
  ...livestreams,
  ...notifications,
  ...posts,
  ...recipeLists,
  ...recipes,
  ...tags,
  ...users,
};
