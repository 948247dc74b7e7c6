/*
 * Sets up PagedList for one person's posts. It serves both the own profile, which passes its
 * sections as the list's header, and the public page, which passes on the props it got from the
 * collapsing pages.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/states/PagedList';
import { Skeleton } from '@/components/states/Skeleton';
import { ReviewBoxCard, ReviewBoxPlaceholder } from '@/components/tiles/ReviewBoxCard';
import { useProfileReviews } from '@/hooks/api/profiles';
import type { Person, Post } from '@/models/records';
import { styling } from '@/theme';

/**
 * Only these four list props are open to callers; the others used here are fixed below.
 */
interface ProfilePostsProps extends Pick<
  ComponentProps<typeof PagedList<Post>>,
  'ListHeaderComponent' | 'contentContainerStyle' | 'renderScrollComponent' | 'testID'
> {
  /**
   * Its id selects the posts, and the whole person goes to each card as the author.
   */
  person: Person;
  none?: string; // the text of an empty list
}

/** All that somebody has posted, the newest first. */
export function ProfilePosts({
  person,
  none = '',
  contentContainerStyle,
  ...props
}: ProfilePostsProps) {
  // The spread comes first, so the props set after it win. The caller's content style comes after
  // styles.list and wins where both set the same key, such as paddingBottom.
  return (
    <PagedList
      {...props}
      contentContainerStyle={[styles.list, contentContainerStyle]}
      empty={{ text: none, showImage: false }}
      list={useProfileReviews(person.id)}
      loading={
        <Skeleton>
          {[1, 2, 3].map((key) => (
            <View key={key} style={styles.post}>
              <ReviewBoxPlaceholder />
            </View>
          ))}
        </Skeleton>
      }
      renderItem={({ item }) => (
        <View style={styles.post}>
          <ReviewBoxCard author={person} post={item} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: styling.margin },
  post: { marginTop: styling.gap, marginHorizontal: styling.margin },
});
