/*
 * Shows the user's saved posts two to a row inside SeeAllPage. Each entry of the list holds its
 * post under review, and that is what the card gets.
 */
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/states/PagedList';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { ReviewCard } from '@/components/tiles/ReviewCard';
import { useProfileSavedStories } from '@/hooks/api/profiles';
import { useTranslation } from '@/i18n';
import { useOwnId } from '@/store/ownId';
import { styling } from '@/theme';

import { SeeAllPage } from './SeeAllPage';

/** All posts that the user has saved. */
export function UserSavedStoriesContainer() {
  const { t } = useTranslation();
  // Without an own id the query gets 0.
  const userId = useOwnId() ?? 0;
  return (
    <SeeAllPage title={t('profile:PROFILE_SAVED_STORIES')}>
      <PagedList
        columnWrapperStyle={styles.columns}
        contentContainerStyle={styles.list}
        empty={{ text: 'No Saved Stories Yet' }}
        list={useProfileSavedStories(userId)}
        loading={<TilePlaceholders />}
        numColumns={2}
        renderItem={({ item }) => <ReviewCard post={item.review} />}
      />
    </SeeAllPage>
  );
}

/**
 * With space-between the two cards of a row go to its outer ends, and the gap is what their widths
 * leave over. A single card in the last row stays at the start.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: styling.margin },
  columns: {
    justifyContent: 'space-between',
    marginTop: 15,
    paddingHorizontal: styling.gridMargin,
  },
});
