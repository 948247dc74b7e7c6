import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { TilePlaceholders } from '@/components/states/Placeholders';
import { useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import { colors, styling, textStyles } from '@/theme';

import { RecipeTile } from './RecipeTile';
import { TileRow, type TileRowProps } from './TileRow';

interface HorizontalListProps extends Pick<
  TileRowProps<Recipe>,
  'onEndReached' | 'onScrollBeginDrag'
> {
  title: string;
  subtitle?: string | undefined;
  data: readonly Recipe[];
  isLoading?: boolean;
  onPressSeeAll?: (() => void) | undefined; // without it there is nothing more to see
  pageName: string; // for analytics, like the next
  pageSection?: string;
}

const { width } = styling.horizontalRecipeCard;

/** Recipes side by side under a title. Without any, neither is there. */
export function HorizontalList({
  title,
  subtitle,
  data,
  isLoading = false,
  onPressSeeAll,
  pageName,
  pageSection = title,
  ...rowProps
}: HorizontalListProps) {
  if (!isLoading && data.length === 0) return null;
  return (
    <View style={styles.list}>
      {(title !== '' || isLoading) && (
        <ListTitle onPressSeeAll={onPressSeeAll} subtitle={subtitle} title={title} />
      )}
      {isLoading ? (
        <TilePlaceholders isRow />
      ) : (
        <TileRow
          {...rowProps}
          data={data}
          renderTile={(recipe) => (
            <RecipeTile
              onPress={(id) => openRecipe(id, pageName, pageSection)}
              recipe={recipe}
              width={width}
            />
          )}
        />
      )}
    </View>
  );
}

interface ListTitleProps {
  title: string;
  subtitle?: string | undefined;
  onPressSeeAll?: (() => void) | undefined;
  aside?: ReactNode; // in place of "See All"
}

/** What stands above tiles that scroll sideways. */
export function ListTitle({ title, subtitle, onPressSeeAll, aside }: ListTitleProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <View style={styles.titles}>
        <Text numberOfLines={2} role="heading" style={styles.title}>
          {title}
        </Text>
        {subtitle ? (
          <Text numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
      {aside ??
        (onPressSeeAll && (
          <Button onPress={onPressSeeAll} title={t('general:GENERAL_SEE_ALL')} variant="link" />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 24 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: styling.touch,
    marginBottom: 6,
    paddingHorizontal: styling.margin,
  },
  titles: { flex: 1 },
  title: { ...textStyles.title, color: colors.black_1 },
  subtitle: { ...textStyles.text, color: colors.gray_2 },
});
