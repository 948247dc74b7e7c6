/** What other people see of somebody: posts, recipes and live cooking. */
import { LivestreamGrid } from '@/components/livestreams/LivestreamGrid';
import { VerticalScrollList } from '@/components/tiles/VerticalScrollList';
import { useProfileLivestreams, useProfileRecipes } from '@/hooks/api/profiles';
import { useTranslation } from '@/i18n';
import type { Livestream } from '@/models/records';

import type { FoldingPage } from './FoldingPages';

interface PublicPageProps extends FoldingPage {
  profileId: number;
}

export function PublicRecipes({ profileId, ...page }: PublicPageProps) {
  const { t } = useTranslation();
  return (
    <VerticalScrollList
      {...page}
      empty={{ text: t('profile:PROFILE_NO_RECIPES'), showImage: false }}
      list={useProfileRecipes(profileId)}
      pageName="Public Profile"
      pageSection="Recipes"
      recipeCardProps={{ showLike: false, showTotalTime: false }}
    />
  );
}

export function PublicLivestream({ profileId, ...page }: PublicPageProps) {
  const { t } = useTranslation();
  const list = useProfileLivestreams(profileId);
  const data = list.data.filter(hasSomethingToSee);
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

/** One that is over leaves the page, unless it was recorded. */
const hasSomethingToSee = ({ status, recorded_file }: Livestream) =>
  Number(status) < 3 || Boolean(recorded_file);
