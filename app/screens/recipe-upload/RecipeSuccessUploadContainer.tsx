/*
 * Shows the published recipe as a card over its darkened picture, with ways to share it, open it
 * or go back. The recipe arrives in the route's parameters, the author's name and picture come
 * from the store. The sharing part makes a link as soon as it mounts and shows a spinner
 * meanwhile. That link then serves both the buttons for single apps and the full share sheet,
 * which read it from one shared object.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Avatar } from '@/components/controls/Avatar';
import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { Picture } from '@/components/controls/Picture';
import { Text } from '@/components/controls/Text';
import { RoundButton } from '@/components/share/RoundButton';
import { ShareOverlay, type ShareOverlayProps } from '@/components/share/ShareOverlay';
import { shareTargets } from '@/components/share/targets';
import { useMissingApps } from '@/components/share/useMissingApps';
import { useShareActions } from '@/components/share/useShareActions';
import { useGoBack } from '@/hooks/useGoBack';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { fill, useTranslation } from '@/i18n';
import type { Recipe } from '@/models/records';
import { openRecipe } from '@/routing/openRecipe';
import type { ScreenProps } from '@/routing/routes';
import { generateBranchUrl, getDeeplinkParamsRecipe } from '@/routing/shareLinks';
import { mixpanel } from '@/services/analytics';
import { showFailure } from '@/services/failures';
import { useAppSelector } from '@/store';
import { colors, fonts, hexAlpha, radii, styling, textStyles } from '@/theme';
import type { IconGlyph } from '@/theme/iconSets';
import { getRecipeImage } from '@/utils/recipePictures';

const PAGE = 'Recipe Upload'; // as analytics know it

/** Celebrates a recipe that has just been published. */
export function RecipeSuccessUploadContainer({ route }: ScreenProps<'Recipe Success Upload'>) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  const { recipe } = route.params;
  // The first photo, or the video's thumbnail if there are no photos. It serves as background, as
  // card and as the shared image, and may be null.
  const picture = getRecipeImage(recipe)[0] ?? recipe.video_thumbnail;
  const { name, avatar } = useAppSelector(({ authentication }) => authentication.profileData);
  return (
    <View style={styles.screen}>
      <Picture placeholder={null} source={picture} style={StyleSheet.absoluteFill} />
      <View style={styles.veil} />
      <SafeAreaView style={styles.fill}>
        <ScrollView bounces={false} contentContainerStyle={styles.page}>
          <View style={styles.words}>
            <Text role="heading" style={styles.hooray}>
              {t('recipeUpload:RECIPE_UPLOADED_HOORAY')}
            </Text>
            <Text style={styles.text}>{t('recipeUpload:RECIPE_UPLOADED_CONGRATS')}</Text>
          </View>
          <View style={styles.card}>
            <Picture source={picture} style={styles.picture} />
            <Text numberOfLines={2} style={styles.name}>
              {recipe.recipename}
            </Text>
            <View style={styles.author}>
              <Avatar size={20} source={avatar} />
              <Text numberOfLines={1} style={styles.authorName}>
                {name}
              </Text>
            </View>
          </View>
          <Text style={styles.text}>{t('recipeUpload:RECIPE_SHARE_FRIENDS')}</Text>
          <RecipeShare picture={picture} recipe={recipe} />
          <View style={styles.buttons}>
            <Button
              onPress={() => {
                // Leaving has to come before opening: the other way round, going back would close
                // the recipe instead of this screen.
                goBack(); // so that the recipe's back button doesn't lead here
                openRecipe(recipe.id, PAGE, PAGE);
              }}
              title={t('recipeUpload:RECIPE_OPEN_PAGE')}
            />
            <Button onPress={goBack} title={t('recipeUpload:BRING_ME_BACK')} variant="outline" />
          </View>
        </ScrollView>
      </SafeAreaView>
    </View>
  );
}

/**
 * Going through the app names first gives the buttons this order, whatever the order in
 * shareTargets. A name without a target there adds nothing.
 */
const directTargets = (['facebook', 'whatsapp', 'instagram'] as const).flatMap((app) =>
  shareTargets.filter((target) => target.app === app)
);

/** Buttons for single apps, and one for the whole share sheet. */
function RecipeShare({ recipe, picture }: { recipe: Recipe; picture: string | null }) {
  const { t } = useTranslation();
  const { id, recipename: name } = recipe;
  const missingApps = useMissingApps();
  const sheet = useVisibilityToggle();
  // Keeps a second link from being started while one is being made, and tells when to show the
  // spinner.
  const { isRunning: isMakingLink, run } = useOneAtATime();
  const [url, setUrl] = useState<string>();
  // Stores the link for the next render and also returns it, because a caller that waits for it
  // still sees the old url of its own render.
  const makeLink = () =>
    run(async () => {
      const made = await generateBranchUrl(getDeeplinkParamsRecipe(recipe, picture ?? ''));
      setUrl(made);
      return made;
    });
  // Lets the effect call the current makeLink without naming it as a dependency. Since makeLink is
  // a new function on each render, listing it would make a link after every render.
  const makeFirstLink = useEffectEvent(makeLink);
  useEffect(() => {
    void makeFirstLink();
  }, []);

  // One description for all ways of sharing, rebuilt on each render, so the url is undefined until
  // a link has been made. The name is put in quotes only if there is one; an empty name stays
  // empty instead of becoming a pair of quotes. The chat entry carries the id as a string.
  const shared: ShareOverlayProps = {
    isVisible: sheet.isVisible,
    onClose: sheet.onToggleVisibility,
    message: fill(t('share:SHARE_RECIPE'), { title: name && `'${name}'` }),
    url,
    imageUri: picture ?? undefined,
    type: 'recipe',
    chat: { contents: [{ type: 'recipe', meta: { id: String(id), caption: name } }] },
  };
  const { shareToApp, isSaving } = useShareActions(shared);
  // Uses the link that is there, or tries again if the first attempt gave none. Only with a link
  // does the sheet open, otherwise a failure is shown. The press is recorded in either case.
  const more = async () => {
    mixpanel.track('recipe_share_press', { id });
    if (url ?? (await makeLink())) sheet.onToggleVisibility(true);
    else showFailure();
  };
  const renderIcon = (icon: IconGlyph) => (
    <View style={styles.disc}>
      <Icon {...icon} color={colors.black_1} size={26} />
    </View>
  );
  // Apps that are missing on the device get no button, and Instagram gets one only if there is a
  // picture to share. The button for more is there whatever is installed. The sheet itself is
  // mounted only once there is a link, so it never renders without one.
  return (
    <View style={styles.share}>
      {isMakingLink ? (
        <ActivityIndicator color={colors.red_1} size="large" />
      ) : (
        <>
          {directTargets
            .filter(({ app }) => !missingApps.includes(app) && (app !== 'instagram' || picture))
            .map((target) => (
              <RoundButton
                isDark
                key={target.app}
                label={target.label}
                onPress={() => {
                  // Only Instagram has to wait while isSaving is set; taps on it are ignored then,
                  // and the other apps still respond.
                  if (target.app !== 'instagram' || !isSaving) shareToApp(target);
                }}
                testID={`success_${target.app}`}>
                {renderIcon(target.icon)}
              </RoundButton>
            ))}
          <RoundButton
            isDark
            label={t('general:GENERAL_MORE')}
            onPress={() => void more()}
            testID="success_more">
            {renderIcon({ set: 'material', name: 'more-horiz' })}
          </RoundButton>
        </>
      )}
      {url && <ShareOverlay {...shared} />}
    </View>
  );
}

/**
 * The sizes of the card belong together: 180 wide less a padding of 8 on both sides leaves the 164
 * of the picture. Changing one of them means changing the others.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.black + hexAlpha[70] },
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: styling.margin,
  },
  words: { alignItems: 'center', gap: 4 },
  hooray: { ...textStyles.display, color: colors.white },
  text: { ...textStyles.reading, color: colors.white, textAlign: 'center' },
  card: {
    gap: 8,
    width: 180,
    padding: 8,
    borderRadius: radii.card,
    backgroundColor: colors.white,
  },
  picture: { width: 164, height: 164, borderRadius: radii.card },
  name: { ...textStyles.reading, fontFamily: fonts.lato.bold },
  author: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  authorName: { ...textStyles.small, flexShrink: 1, color: colors.gray_2 },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    alignSelf: 'stretch',
    minHeight: 100, // keeps what is below in its place
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: radii.round,
    backgroundColor: colors.white,
  },
  buttons: { alignSelf: 'stretch', gap: styling.gap },
});
