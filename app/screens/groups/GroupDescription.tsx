/*
 * Shows a description of several texts within a common budget of lines and lets the reader expand
 * it. Where a text breaks depends on font and width, so the collapsed form is found by rendering
 * out of sight: first each text reports its lines, then clampLines decides what stays, and if a
 * text must be cut, a binary search finds how much of it fits before the link. Placeholders stand
 * in until that is done. The expanded form needs no measuring.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DescItemText } from '@/components/chat/DescItemText';
import { Text } from '@/components/controls/Text';
import { PlaceholderLine } from '@/components/states/PlaceholderLine';
import { Skeleton } from '@/components/states/Skeleton';
import { useTranslation } from '@/i18n';
import { useTextLines } from '@/platform/textLines';
import { colors, coralWords, fonts, styling, textStyles } from '@/theme';

import { clampLines } from './clampLines';

interface GroupDescriptionProps {
  description: string[];
  maxLines: number;
  isLoading: boolean;
}

/** A group's description, clamped to a few lines that its texts share, with "See More". */
export function GroupDescription({ description, maxLines, isLoading }: GroupDescriptionProps) {
  const { t } = useTranslation();
  // The width is part of the key of ClampedRows, together with the texts. A rotated screen or a
  // changed description thus mounts it anew and drops the old measurements, which would no longer
  // hold.
  const { width } = useWindowDimensions();
  const [isExpanded, setExpanded] = useState(false);
  const texts = description.filter((text) => text.trim() !== '');
  // Blank texts don't count, so a description of nothing but spaces hides the heading too. While
  // loading the heading stays, above placeholders.
  if (!isLoading && texts.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={styles.heading}>
        {t('general:GENERAL_DESCRIPTION')}
      </Text>
      {isLoading ? (
        <DescItemPlaceholder />
      ) : isExpanded ? (
        <Rows
          end={
            <Text onPress={() => setExpanded(false)} role="link" style={styles.link}>
              {` ${t('general:GENERAL_SEE_LESS')}`}
            </Text>
          }
          texts={texts}
          withNumbers={texts.length > 1}
        />
      ) : (
        <ClampedRows
          key={JSON.stringify([width, texts])}
          maxLines={maxLines}
          onExpand={() => setExpanded(true)}
          texts={texts}
        />
      )}
    </View>
  );
}

interface ClampedRowsProps {
  texts: string[];
  maxLines: number;
  onExpand: () => void;
}

/**
 * Measures first how many lines each text takes, then how much of the last line is left for the
 * link.
 */
function ClampedRows({ texts, maxLines, onExpand }: ClampedRowsProps) {
  const { t } = useTranslation();
  // With a limit of 4 and 6 texts, the last 2 could never show, so they aren't measured. The full
  // number of texts still goes to clampLines.
  const measured = texts.slice(0, maxLines); // each takes one line at least
  // Lines by the index of their text. The texts report one by one and in no fixed order, hence the
  // functional update below, which keeps what the others have already stored.
  const [laidOut, setLaidOut] = useState<Record<number, string[]>>({});
  const [ending, setEnding] = useState<string>();

  const layouts = measured.flatMap((_, index) => (laidOut[index] ? [laidOut[index]] : []));
  // Stays undefined until every measured text has reported, as a partial result could clip the
  // wrong text.
  const clamp =
    layouts.length === measured.length ? clampLines(layouts, texts.length, maxLines) : undefined;
  const withNumbers = texts.length > 1;
  const end = (
    <>
      ...
      <Text onPress={onExpand} role="link" style={styles.link}>
        {` ${t('general:GENERAL_SEE_MORE')}`}
      </Text>
    </>
  );
  if (clamp && !clamp.clipped) return <Rows texts={texts} withNumbers={withNumbers} />;
  if (clamp && ending !== undefined) {
    // The clipped text is the last one shown. If shown is 3, the first two texts stay whole and
    // the shortened ending takes the third place.
    const shown = [...texts.slice(0, clamp.shown - 1), ending];
    return <Rows end={end} texts={shown} withNumbers={withNumbers} />;
  }
  // The hidden copy is taken out of the layout, but its left and right insets equal the block's
  // padding, so its lines break at the same width as the visible rows. It is also hidden from
  // screen readers.
  return (
    <>
      <View aria-hidden style={styles.outOfSight}>
        {clamp?.clipped ? (
          <DescItemText index={0} withNumber={withNumbers}>
            <ClippedText end={end} lines={clamp.clipped} onFit={setEnding} />
          </DescItemText>
        ) : (
          measured.map((text, index) => (
            <DescItemText index={index} key={index} withNumber={withNumbers}>
              <MeasuredText onLines={(lines) => setLaidOut((now) => ({ ...now, [index]: lines }))}>
                {text}
              </MeasuredText>
            </DescItemText>
          ))
        )}
      </View>
      <DescItemPlaceholder />
    </>
  );
}

interface RowsProps {
  texts: string[];
  withNumbers: boolean;
  end?: ReactNode; // behind the last text
}

/**
 * The end is nested inside the last text, not placed after it, so that it flows on in the same
 * line.
 */
const Rows = ({ texts, withNumbers, end }: RowsProps) =>
  texts.map((text, index) => (
    <DescItemText index={index} key={index} withNumber={withNumbers}>
      <Text style={styles.text}>
        {text}
        {index === texts.length - 1 && end}
      </Text>
    </DescItemText>
  ));

interface MeasuredTextProps {
  children: ReactNode;
  onLines: (lines: string[]) => void;
}

/**
 * Must keep the text style that Rows uses, or the measured lines would differ from those shown.
 */
const MeasuredText = ({ children, onLines }: MeasuredTextProps) => (
  <Text {...useTextLines(onLines)} style={styles.text}>
    {children}
  </Text>
);

interface ClippedTextProps {
  lines: string[];
  end: ReactNode;
  onFit: (text: string) => void;
}

/** Finds how much of the last line fits beside the link. */
function ClippedText({ lines, end, onFit }: ClippedTextProps) {
  const text = lines.join('');
  // Bounds of the search: fits is a length known to fit, fitsNot one that is too long. The text
  // without its last line is the start, as the link then has that line to itself. Lines of 30, 30
  // and 20 characters give 60 and 81.
  const [{ fits, fitsNot }, setFound] = useState({
    fits: text.length - (lines.at(-1)?.length ?? 0),
    fitsNot: text.length + 1,
  });
  // From 60 and 81 it tries 70. If that stays within the lines, the bounds become 70 and 81 and 75
  // is next; if not, 60 and 70 and then 65. It ends when the bounds are neighbours.
  const tried = Math.floor((fits + fitsNot) / 2);
  // The key mounts a new text for each length tried, so each one is laid out and reports its own
  // lines. The link is measured along with it, since it takes part of the last line.
  return (
    <MeasuredText
      key={tried}
      onLines={({ length }) => {
        const found = length > lines.length ? { fits, fitsNot: tried } : { fits: tried, fitsNot };
        if (found.fitsNot - found.fits > 1) setFound(found);
        else onFit(text.slice(0, found.fits).trimEnd());
      }}>
      {text.slice(0, tried)}
      {end}
    </MeasuredText>
  );
}

const DescItemPlaceholder = () => (
  <Skeleton style={styles.placeholder}>
    <PlaceholderLine style={styles.line} />
    <PlaceholderLine style={styles.line} />
  </Skeleton>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: styling.margin, paddingVertical: 8 },
  heading: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  text: { ...textStyles.text, color: colors.gray_3 },
  link: { color: coralWords, fontFamily: fonts.lato.bold },
  outOfSight: { position: 'absolute', right: styling.margin, left: styling.margin, opacity: 0 },
  placeholder: { gap: 8 },
  line: { width: '90%', height: 14 },
});
