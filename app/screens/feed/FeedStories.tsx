/*
 * Stacks QueueSubmission above the endless list of posts on a white page that fills its parent,
 * and ties the page to the timed event home_feed_page.
 */
import { StyleSheet, View } from 'react-native';

import { QueueSubmission } from '@/components/submission/QueueSubmission';
import { useTimedEvent } from '@/hooks/useTimedEvent';
import { colors } from '@/theme';

import { Posts } from './Posts';

/** What people share, newest first. */
export function FeedStories() {
  useTimedEvent('home_feed_page');
  return (
    <View style={styles.page}>
      <QueueSubmission />
      <Posts />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
});
