/*
 * Shows a titled row of featured cooks, with an arrow that leads to the page of all of them. A tap
 * on a card is reported to both analytics services before the cook's profile opens. The row
 * disappears when loading has ended without any cooks.
 */
import { View } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { ImageCard } from '@/components/tiles/ImageCard';
import { ListTitle } from '@/components/tiles/ListTitle';
import { useFeaturedCreatorsFetch } from '@/hooks/api/featuredCooks';
import { useTranslation } from '@/i18n';
import { push } from '@/routing/navigate';
import { openProfile } from '@/routing/openProfile';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { namedTransformation } from '@/utils/namedTransformation';

import { CardRow } from './CardRow';

/** People who post most. */
export function FeaturedCooks() {
  const { t } = useTranslation();
  const { data, isLoading } = useFeaturedCreatorsFetch();
  // `from` and `section` tell these taps from those on the full page, which logs the same event
  // name.
  const open = (id: number) => {
    logAnalytics('vm_click_featured_cooks', { id, from: 'Recommended', section: 'Featured Cooks' });
    mixpanel.track('featured_creators_detail', { id });
    openProfile(id);
  };
  const openAll = () => {
    mixpanel.track('more_featured_cooks');
    push('Featured Cooks');
  };
  // An empty list counts only once loading is over; until then the title stays and `CardRow` is
  // told that it is loading. Hooks must stay above this return.
  if (!isLoading && data.length === 0) return null;
  const title = t('cook:COOK_FEATURED_CREATORS');
  // A cook without an avatar gets an empty image string, so `namedTransformation` is called only
  // with a real value.
  return (
    <View style={{ paddingTop: 24 }}>
      <ListTitle
        aside={
          <IconButton
            edge="right"
            icon={{ set: 'material', name: 'arrow-forward' }}
            label={`${title}: ${t('general:GENERAL_SEE_ALL')}`}
            onPress={openAll}
          />
        }
        title={title}
      />
      <CardRow
        data={data}
        isLoading={isLoading}
        renderTile={({ id, name, avatar }) => (
          <ImageCard
            id={id}
            image={avatar ? namedTransformation(avatar, 'n_image_list_thumbnail').uri : ''}
            name={name}
            onPress={open}
          />
        )}
      />
    </View>
  );
}
