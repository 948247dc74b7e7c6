/*
 * Decides what a shared card shows while its data loads, when it is there and when it is gone, and
 * reports the link to the parent. The cards spread their query result into it and supply two
 * functions, one that makes the link and one that draws the content. Both are called only with
 * existing content, so they need no checks for missing data.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { PlaceholderMedia } from '@/components/states/PlaceholderMedia';
import { Skeleton } from '@/components/states/Skeleton';
import { useTranslation } from '@/i18n';
import type { ShareLinkParams } from '@/routing/shareLinks';
import { colors, fonts, radii, textStyles } from '@/theme';

import { contentWidth } from '../messages/bubbleSize';

export interface CardProps {
  id: number;
  /** Called with the link to the content once it has loaded. */
  onLink: (link: ShareLinkParams | undefined) => void;
}

interface ContentCardProps<Content> extends Pick<CardProps, 'onLink'> {
  data: Content | null | undefined;
  /**
   * Takes precedence over data, which may still hold an earlier result.
   */
  isMissing: boolean;
  /** For kinds whose card shows a loading state during each refetch. */
  isFetching?: boolean;
  /**
   * May return undefined for content that cannot be linked.
   */
  linkTo: (content: Content) => ShareLinkParams | undefined;
  shape: number; // aspect ratio of the picture
  lines: number; // lines below the picture while it loads
  children: (content: Content) => ReactNode;
}

/** The frame of all shared content: loading, loaded or deleted. */
export function ContentCard<Content extends object>({
  data,
  isMissing,
  isFetching = false,
  linkTo,
  onLink,
  shape,
  lines,
  children,
}: ContentCardProps<Content>) {
  const content = isMissing ? undefined : data;
  // An effect event sees the latest linkTo and onLink without listing them as dependencies. Some
  // cards create linkTo anew on each render, which would otherwise run the effect every time.
  const tellLink = useEffectEvent(() => onLink(content ? linkTo(content) : undefined));
  // Also runs without content and then reports undefined, so the parent does not keep the link of
  // something that has gone.
  useEffect(() => tellLink(), [content]);

  // During a refetch a missing item shows the placeholder first, and the notice follows if it is
  // still missing afterwards.
  if (!isFetching && isMissing) return <GoneContent />;
  // With content present, the hidden card keeps its height and the placeholder lies over it, cut
  // off at its edges. Without content the placeholder sets the height itself: one line for the
  // title plus the given number, so lines = 2 draws three.
  const isWaiting = isFetching || !content;
  return (
    <View>
      {/* Hidden instead of unmounted: the messages below must not move. */}
      {content && (
        <View aria-hidden={isWaiting} style={[styles.content, isWaiting && styles.hidden]}>
          {children(content)}
        </View>
      )}
      {isWaiting && (
        <Skeleton style={[styles.content, content && styles.above]}>
          <PlaceholderMedia style={[styles.picture, { aspectRatio: shape }]} />
          {lines > 0 && <PlaceholderLine />}
          {Array.from({ length: lines }, (_, index) => (
            <PlaceholderLine key={index} style={styles.line} />
          ))}
        </Skeleton>
      )}
    </View>
  );
}

/** Shown for deleted content. */
export function GoneContent() {
  const { t } = useTranslation();
  return (
    <View style={styles.gone}>
      <Icon set="material" name="block" color={colors.gray_11} size={14} />
      <Text style={styles.goneText}>{t('groups:CONTENT_UNAVAILABLE')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { width: contentWidth, gap: 6 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  above: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  picture: { width: contentWidth, height: 'auto', borderRadius: radii.card },
  line: { width: contentWidth },
  gone: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  goneText: {
    ...textStyles.text,
    flexShrink: 1,
    color: colors.gray_11,
    fontFamily: fonts.lato.italic,
  },
});
