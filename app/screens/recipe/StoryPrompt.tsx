/*
 * Invites the reader to post a cooking story, with a drawing beside a short text and a button. The
 * button calls onPublish, which RecipeContainer turns into the submission form with this recipe
 * already selected.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Section } from '@/components/recipe/Section';
import { useTranslation } from '@/i18n';
import { colors, radii } from '@/theme';

/** Asks the reader to show what became of the recipe. */
export function StoryPrompt({ onPublish }: { onPublish: () => void }) {
  const { t } = useTranslation();
  return (
    <Section title={t('tab:TAB_COOKING_STORY_TITLE')}>
      <View style={styles.box}>
        <SteamingPlate />
        <View style={styles.words}>
          <Text style={styles.text}>{t('recipe:TRY_RECIPE')}</Text>
          <Button
            onPress={onPublish}
            style={styles.button}
            testID="recipe_post_mine_btn"
            title={t('recipe:POST_MINE')}
            variant="soft"
          />
        </View>
      </View>
    </Section>
  );
}

/**
 * Shapes are painted in order, so the bowl hides the lower part of the ellipse and leaves its
 * upper part as the filling. The view box equals the size, so one unit is one point. The bowl runs
 * from x 17 to 68, its radius of 25.5 being half of that, and the foot overlaps its lowest point
 * at y 62.
 */
const SteamingPlate = () => (
  <Svg height={85} viewBox="0 0 85 85" width={85}>
    <Circle cx={42.5} cy={42.5} fill={colors.white_4} r={42.5} />
    <Path
      d="M32 33c-4-5 4-7 0-13M42.5 31c-4-5 4-7 0-13M53 33c-4-5 4-7 0-13"
      fill="none"
      stroke={colors.red_3}
      strokeLinecap="round"
      strokeWidth={3}
    />
    <Ellipse cx={42.5} cy={41} fill={colors.yellow_2} rx={21} ry={5} />
    <Path d="M17 42h51a25.5 20 0 0 1-51 0z" fill={colors.red_1} />
    <Path d="M33 61h19v3a2 2 0 0 1-2 2H35a2 2 0 0 1-2-2z" fill={colors.red_4} />
  </Svg>
);

/**
 * The button aligns to the start, since it would otherwise stretch across the whole column of
 * text.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.gray_6,
    borderRadius: radii.panel,
  },
  words: { flex: 1, gap: 12 },
  text: { color: colors.gray_4, fontSize: 16, lineHeight: 24 },
  button: { alignSelf: 'flex-start', paddingHorizontal: 24, borderRadius: radii.round },
});
