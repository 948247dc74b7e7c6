/** What other people see of somebody: posts, recipes and live cooking. */
import { stateOf } from '@/components/livestreams/LivestreamBadge';
import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useProfileLivestreams, useProfileRecipes } from '@/hooks/api/profiles';
import { useTranslation } from '@/i18n';
import type { Person } from '@/models/records';

import type { CollapsingHeaderPage } from './CollapsingHeaderPages';
import { ProfilePosts } from './ProfilePosts';

/**
 * The props that CollapsingHeaderPages hands to a page, plus whose page it is. Each page passes
 * them on to its list untouched.
 */
interface PublicPageProps extends CollapsingHeaderPage {
  person: Person;
}

const PublicPosts = (props: PublicPageProps) => <ProfilePosts {...props} none="No Posts Yet" />;

/**
 * The person is taken out first, so that only list props are spread below.
 */
function PublicRecipes({ person, ...page }: PublicPageProps) {
  const { t } = useTranslation();
  return (
    <VerticalScrollList
      {...page}
      empty={{ text: t('profile:PROFILE_NO_RECIPES'), showImage: false }}
      list={useProfileRecipes(person.id)}
      pageName="Public Profile"
      pageSection="Recipes"
      recipeCardProps={{ showLike: false, showTotalTime: false }}
    />
  );
}

function PublicLivestream({ person, ...page }: PublicPageProps) {
  const { t } = useTranslation();
  const list = useProfileLivestreams(person.id);
  const data = list.data.filter((stream) => stateOf(stream)); // others can't be opened
  // A filled query can still leave nothing after the filter: three streams without a state give a
  // length of 0. Calling that 'empty' brings up the text in place of a blank grid. Other states
  // pass through as they are, since no data while loading doesn't mean that there are no streams.
  const isEmpty = list.state === 'filled' && data.length === 0;
  return (
    <LivestreamGrid
      {...page}
      empty={{ text: t('profile:PROFILE_NO_LIVESTREAM'), showImage: false }}
      list={{ ...list, data, state: isEmpty ? 'empty' : list.state }}
      testIDOf={({ id }, index) => `ls_card_${index}_${id}`}
    />
  );
}

/**
 * The titles are translation keys, which as const keeps as literal types.
 */
export const publicPages = [
  { title: 'profile:PROFILE_POSTS', Page: PublicPosts },
  { title: 'profile:PROFILE_RECIPES', Page: PublicRecipes },
  { title: 'livestream:LIVE_NOW', Page: PublicLivestream },
] as const;
