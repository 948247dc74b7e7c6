/*
 * Lists the four kinds of creation with a badge that says whether a draft exists. The screen gets
 * the drafts and the press handlers as props and passes one of each to every row. A row looks up
 * its title and icon by kind, and can be pressed only if there is a draft to go on with.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { creations, type CreationKind } from '@/components/create/creations';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { useTranslation } from '@/i18n';
import type { DraftSlots } from '@/services/drafts';
import { colors, fonts, radii, styling, textStyles } from '@/theme';

/**
 * The drafts come from DraftSlots and the handlers are added here. The cooking story row reads
 * challengeDraft, so the names of slot and kind differ there.
 */
interface MyDraftProps extends DraftSlots {
  onPressCookingStory: () => void;
  onPressRecipe: () => void;
  onPressQuestion: () => void;
  onPressRecommendation: () => void;
}

/** What can be created, each with whether something of it is unfinished. */
export function MyDraft(props: MyDraftProps) {
  const { t } = useTranslation();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title={t('general:GENERAL_MY_DRAFT')} />
      <ScrollView contentContainerStyle={styles.rows}>
        <DraftRow
          draft={props.challengeDraft}
          hint={t('tab:TAB_COOKING_STORY_SUBTITLE_2')}
          kind="cookingStory"
          onPress={props.onPressCookingStory}
          subtitle={t('tab:TAB_COOKING_STORY_SUBTITLE_1')}
        />
        <DraftRow
          draft={props.recipeDraft}
          hint={t('tab:TAB_CREATE_RECIPE_SUBTITLE_2')}
          kind="recipe"
          onPress={props.onPressRecipe}
          subtitle={t('tab:TAB_CREATE_RECIPE_SUBTITLE_1')}
        />
        <DraftRow
          draft={props.questionDraft}
          kind="question"
          onPress={props.onPressQuestion}
          subtitle={t('tab:TAB_CREATE_QUESTION_SUBTITLE')}
        />
        <DraftRow
          draft={props.recommendationDraft}
          kind="recommendation"
          onPress={props.onPressRecommendation}
          subtitle={t('tab:TAB_CREATE_RECOMMENDATION_SUBTITLE')}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

interface DraftRowProps {
  kind: CreationKind;
  /**
   * Only whether it is defined matters here; the text itself isn't shown.
   */
  draft: string | undefined;
  subtitle: string;
  /**
   * Follows the subtitle in the same paragraph, in another colour.
   */
  hint?: string;
  onPress: () => void;
}

function DraftRow({ kind, draft, subtitle, hint, onPress }: DraftRowProps) {
  const { t } = useTranslation();
  // The title is a translation key and is translated below, unlike subtitle, which arrives as
  // finished text.
  const { title, icon } = creations[kind];
  // Compares with undefined rather than testing for truth, so an empty string still counts as a
  // draft and leaves the row enabled.
  const hasDraft = draft !== undefined;
  // The kind is also part of the test ID: "recipe" gives draft_recipe_btn.
  return (
    <Touchable
      disabled={!hasDraft}
      onPress={onPress}
      style={styles.row}
      testID={`draft_${kind}_btn`}>
      <Icon {...icon} color={colors.gray_11} size={40} />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text style={styles.title}>{t(title)}</Text>
          <Text style={[styles.badge, hasDraft && styles.full]}>
            {t(hasDraft ? 'general:GENERAL_YES_1' : 'general:GENERAL_NO')}
          </Text>
        </View>
        <Text style={styles.subtitle}>
          {subtitle}
          {hint && <Text style={styles.hint}> {hint}</Text>}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * A long title shrinks and wraps, which leaves the badge its full width. The full style comes
 * after badge in the style array and so replaces its background. The badge hides its overflow
 * because some platforms don't clip a Text's background to its rounded corners otherwise.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  rows: { paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: styling.margin,
    paddingVertical: 14,
  },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...textStyles.reading, flexShrink: 1, fontFamily: fonts.lato.bold },
  badge: {
    ...textStyles.small,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: radii.round,
    backgroundColor: colors.gray_11,
    overflow: 'hidden',
    color: colors.white,
    fontFamily: fonts.lato.bold,
  },
  full: { backgroundColor: colors.red_4 },
  subtitle: { ...textStyles.small, color: colors.gray_11 },
  hint: { color: colors.green_12 },
});
