import { useState } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { EnvConfig } from '@/config/env';
import { useTranslation } from '@/i18n';
import { cutCaption, readableCaption, tagText, type SentContent } from '@/models/messages';
import type { MessageTag } from '@/models/records';
import { openLink } from '@/platform/shareLinks';
import { push } from '@/routing/navigate';
import { toId } from '@/routing/outsideTarget';
import { colors, coralWords, fonts, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';

const STEP = 25; // lines that show at first, and with each "See More"
const FEWEST_LETTERS = 5; // per line on average: long words wrap and leave most of a line empty

interface MessageCaptionProps {
  content: SentContent;
  onLongPress: TextProps['onLongPress']; // for the links, which catch the press
}

/** A message's text, with recipes and links to tap. A long text is shown in parts. */
export function MessageCaption({ content, onLongPress }: MessageCaptionProps) {
  const parts = cutCaption(content);
  const text = readableCaption(content);
  if (!text) return null;
  const mayBeLong = text.split('\n').length + text.length / FEWEST_LETTERS > STEP;
  return mayBeLong ? (
    <LongCaption key={text} onLongPress={onLongPress} parts={parts} />
  ) : (
    <Text style={styles.text}>{renderParts(parts, onLongPress)}</Text>
  );
}

type Parts = (string | MessageTag)[];

interface LongCaptionProps extends Pick<MessageCaptionProps, 'onLongPress'> {
  parts: Parts;
}

function LongCaption({ parts, onLongPress }: LongCaptionProps) {
  const { t } = useTranslation();
  const [count, setCount] = useState<number>(); // number of lines, once measured
  const [shown, setShown] = useState(STEP);
  const isWhole = count === undefined || count <= shown;
  return (
    <View>
      <Text numberOfLines={shown} style={styles.text}>
        {renderParts(parts, onLongPress)}
      </Text>
      {count === undefined && (
        // A hidden copy measures how many lines the text has.
        <View aria-hidden style={styles.outOfSight}>
          <Text
            onLayout={({ nativeEvent: { layout } }) =>
              setCount(Math.round(layout.height / textStyles.reading.lineHeight))
            }
            style={styles.text}>
            {renderParts(parts)}
          </Text>
        </View>
      )}
      {count !== undefined && count > STEP && (
        <Button
          onPress={() => setShown(isWhole ? STEP : Math.min(shown + STEP, count))}
          style={styles.more}
          title={t(isWhole ? 'general:GENERAL_SEE_LESS' : 'general:GENERAL_SEE_MORE')}
          variant="link"
        />
      )}
    </View>
  );
}

const renderParts = (parts: Parts, onLongPress?: TextProps['onLongPress']) =>
  parts.map((part, index) =>
    typeof part === 'string' ? (
      part
    ) : (
      <Text
        key={index}
        onLongPress={onLongPress}
        onPress={() => openTag(part)}
        role="link"
        style={styles.tag}>
        {part.type === 'recipe' && (
          <>
            <Icon set="material" name="restaurant" color={colors.red_21} size={12} />{' '}
          </>
        )}
        {tagText(part)}
      </Text>
    )
  );

/**
 * Tags come from other users and may hold anything: only recipe ids and web addresses are opened.
 */
function openTag(tag: MessageTag) {
  if (tag.type === 'link') {
    const url = String(tag.meta.url);
    if (url.startsWith(EnvConfig.SHARE_LINK_URL)) openLink(url);
    else inappOpenUrl(url);
    return;
  }
  const recipeId = toId(tag.meta.id);
  if (recipeId !== undefined) push('Recipe', { recipeId });
}

const styles = StyleSheet.create({
  text: textStyles.reading,
  tag: { color: coralWords, fontFamily: fonts.lato.bold },
  outOfSight: { height: 0, overflow: 'hidden' },
  more: { alignSelf: 'flex-start' },
});
