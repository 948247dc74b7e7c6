/*
 * Lets the user write or edit a cooking story with media, text, hashtags, a recipe and groups.
 * `openedStory` builds the starting values from the route or a draft, `usePostForm` holds them,
 * and each part of the page writes back through `change`. The publish button doesn't publish: it
 * opens the share sheet, and that one calls `submit`. Comment text and cursor together give the
 * current hashtag, which decides whether challenges are suggested above the button.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';

import { IconButton } from '@/components/controls/IconButton';
import { TextInput } from '@/components/controls/TextInput';
import { CreateShareOverlay } from '@/components/share/CreateShareOverlay';
import { LeaveSheet } from '@/components/submission/LeaveSheet';
import { ResumeChanges } from '@/components/submission/ResumeChanges';
import { SubmissionPage } from '@/components/submission/SubmissionPage';
import { SubmitBar } from '@/components/submission/SubmitBar';
import { REVIEW_FORM_TYPE } from '@/config/constants';
import { EnvConfig } from '@/config/env';
import { publishForm } from '@/hooks/api/publishing/publishing';
import { isRecipeGone } from '@/hooks/api/recipes';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { CookingStoryDraft } from '@/models/forms';
import type { ScreenProps } from '@/routing/routes';
import { logAnalytics, mixpanel } from '@/services/analytics';
import { useAppDispatch, useAppSelector } from '@/store';
import { nextTourStep } from '@/store/indicators';
import { colors, styling, textStyles } from '@/theme';
import { inappOpenUrl } from '@/utils/inappOpenUrl';
import { windowWidth } from '@/utils/windowSize';

import { ChallengeTags } from './ChallengeTags';
import { completeHashtag, hashtagAt, type Cursor } from './hashtags';
import { lacksCover, MediaSubmission } from './MediaSubmission';
import { openedPost } from './openedPost';
import { RecipeTagging } from './RecipeTagging';
import { StoryTextInput } from './StoryTextInput';
import { TagRecipe } from './TagRecipe';
import { TourModal } from './TourModal';
import { usePostForm } from './usePostForm';

const { CREATE, UPDATE } = REVIEW_FORM_TYPE;
/**
 * At this step the tour's modal shows on the form; at the next one, publishing a new story moves
 * the tour on.
 */
const TOUR_CARD = 3; // steps of the mini tour
const TOUR_POST = 4;

type Params = ScreenProps<'Submission Form'>['route']['params'];

/** The form for a cooking story, new or published before. */
export function SubmissionFormContainer({ route: { params } }: ScreenProps<'Submission Form'>) {
  // Resumed changes take the place of the draft, while the other params, such as the group, are
  // kept.
  return (
    <ResumeChanges id={params?.submissionData?.id} kind="cookingStory">
      {(changes) => <StoryForm params={changes ? { ...params, draft: changes } : params} />}
    </ResumeChanges>
  );
}

function StoryForm({ params }: { params: Params }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Undefined while the tour is off, so a step number left in the store matches neither of the two
  // constants.
  const tourStep = useAppSelector(({ indicators }) =>
    indicators.showMiniTour ? indicators.step : undefined
  );
  const { values, change, waitFor, draft, saveDraft, publish, withdraw, isSubmitting } =
    usePostForm('cookingStory', openedStory(params), params?.draft);
  const {
    title,
    comment,
    photos,
    pendingPhotos,
    video,
    video_thumbnail,
    recipe,
    groups = [],
  } = values;
  const isEdit = values.id !== null;
  const text = useRef<NativeTextInput>(null);
  const [cursor, setCursor] = useState<Cursor>({ position: 0 });
  // Worked out in each render from the text and the cursor, so the suggestions follow when either
  // changes and go away when no hashtag is found at the cursor.
  const hashtag = hashtagAt(comment, cursor.position);
  const groupSheet = useVisibilityToggle();
  const leaveSheet = useVisibilityToggle();
  const recipePicker = useVisibilityToggle();

  // `timeEvent` starts a clock, and a later event of the same name carries the time since then.
  useEffect(() => {
    mixpanel.track(isEdit ? 'cooking_story_edit_page' : 'cooking_story_create_page');
    mixpanel.timeEvent('cooking_story_submission');
  }, [isEdit]);

  // The server refuses a story with a deleted recipe.
  const taggedId = params?.draft?.recipe?.id;
  // The answer takes a while, and the user may have tagged another recipe by then. Only the recipe
  // that was asked about is removed; the empty object leaves all fields as they are.
  const untag = useEffectEvent(() =>
    change((now) => (now.recipe?.id === taggedId ? { recipe: null } : {}))
  );
  // Checks the recipe of a draft only, and again only if its id changes.
  useEffect(() => {
    if (taggedId) void isRecipeGone(taggedId).then((isGone) => isGone && untag());
  }, [taggedId]);

  // `withdraw` runs before the sheet opens, so it has happened even if the user closes the sheet
  // and stays.
  const leave = () => {
    withdraw();
    leaveSheet.onToggleVisibility(true);
  };
  // Makes the system's back gesture ask the same question as the button on the page.
  useSystemBack(leave);

  // Hands `sheetClosed` on to `publish` instead of waiting for it here. What stands in the
  // callback happens when `publish` calls it, so a tap alone neither tracks an edit nor moves the
  // tour.
  const submit = (sheetClosed: Promise<void>) =>
    void publish((story) => {
      publishForm('cookingStory', story);
      if (isEdit) mixpanel.track('cooking_story_submission');
      else if (tourStep === TOUR_POST) dispatch(nextTourStep());
    }, sheetClosed);

  // Puts the chosen challenge in place of the hashtag at the cursor and sets the cursor behind it:
  // a hashtag starting at 4 and a choice of 5 characters give 4 + 5 + 1 = 10. The position must be
  // forced, since the field ignores it otherwise. Focus returns to the text last, so that the user
  // can write on.
  const selectHashtag = (chosen: string) => {
    if (!hashtag) return;
    change({ comment: completeHashtag(comment, hashtag, chosen) });
    setCursor({ position: hashtag.start + chosen.length + 1, isForced: true });
    text.current?.focus();
  };
  // Photos still in preparation count as pictures, and so does the cover of a video. A video
  // without a cover doesn't.
  const lacksPicture = photos.length === 0 && !pendingPhotos?.length && video_thumbnail === null;
  const lacksText = comment.trim() === '';
  // Names one thing at a time, the picture before the text, and is exactly false when nothing is
  // missing; the button's `disabled` compares with that. If only the cover of a video is missing,
  // the button is disabled without this message.
  const missing = lacksPicture ? 'submission:LACKS_PICTURE' : lacksText && 'submission:LACKS_TEXT';
  const isCoverMissing = lacksCover(values); // the page says so itself
  // `setCursor` gets plain positions from the text field, which also ends a forced cursor. The
  // media tiles take 55 percent of the window's width, so 400 gives 220. The chosen groups go into
  // the form values through `change` and come back to the share sheet as `selected`. Discarding is
  // labelled as deleting for a new story, since no published one remains.
  return (
    <SubmissionPage
      corner={
        <IconButton
          edge="right"
          icon={{ set: 'material', name: 'help-outline' }}
          label={t('settings:SETTINGS_FAQ')}
          onPress={() => {
            logAnalytics('vm_faq_press');
            inappOpenUrl(EnvConfig.FAQ_PAGE_URL);
          }}
        />
      }
      footer={
        <>
          {hashtag && <ChallengeTags matchedHashtag={hashtag.text} onSelect={selectHashtag} />}
          <SubmitBar
            disabled={isCoverMissing || missing !== false}
            isLoading={isSubmitting}
            missing={!isCoverMissing && missing}
            note={t('submission:SUBMISSION_HOME_COOKED')}
            onPress={() => groupSheet.onToggleVisibility(true)}
            testID="publish_btn"
            title={t('submission:SUBMISSION_PUBLISH')}
          />
        </>
      }
      onBack={leave}
      title={t(isEdit ? 'general:GENERAL_EDIT' : 'submission:SUBMISSION_SHARE_YOUR_CREATION')}>
      <MediaSubmission
        pendingPhotos={pendingPhotos}
        form={`cookingStory ${values.id}`}
        label={t('general:GENERAL_PHOTO_BUTTON_LABEL')}
        onChange={change}
        onWait={waitFor}
        photos={photos}
        size={windowWidth * 0.55}
        video={video}
        video_thumbnail={video_thumbnail}
      />
      <View style={styles.texts}>
        <TextInput
          maxLength={50}
          onChangeText={(next) => change({ title: next })}
          placeholder={t('submission:SUBMISSION_TITLE')}
          style={styles.title}
          testID="post_title"
          value={title}
        />
        <StoryTextInput
          cursor={cursor}
          onChange={(next) => change({ comment: next })}
          onMoveCursor={setCursor}
          ref={text}
          value={comment}
        />
        <TagRecipe
          onClear={() => change({ recipe: null })}
          onPress={() => recipePicker.onToggleVisibility(true)}
          recipe={recipe}
        />
      </View>
      <RecipeTagging
        isVisible={recipePicker.isVisible}
        onClose={recipePicker.onToggleVisibility}
        onSelect={({ id, recipename }) => {
          // Keeps just the id and the name of the picked record, the same shape that `openedStory`
          // builds.
          change({ recipe: { id, recipename } });
          recipePicker.onToggleVisibility(false);
        }}
      />
      <TourModal isVisible={tourStep === TOUR_CARD} />
      <LeaveSheet
        discardLabel={isEdit ? 'submission:SUBMISSION_DISCARD_CHANGES' : 'general:GENERAL_DELETE'}
        isVisible={leaveSheet.isVisible}
        onClose={leaveSheet.onToggleVisibility}
        onDiscard={() => void draft.discard()}
        onSave={saveDraft}
      />
      <CreateShareOverlay
        isVisible={groupSheet.isVisible}
        onClose={groupSheet.onToggleVisibility}
        onSelect={(chosen) => change({ groups: chosen })}
        onSubmit={submit}
        selected={groups}
      />
    </SubmissionPage>
  );
}

/**
 * Builds the starting values in order of precedence. A draft is taken whole, with only `formType`
 * and `groups` set on top; without one, the values come from the published story or the
 * preselected recipe, hashtag and group.
 */
function openedStory(params: Params): CookingStoryDraft {
  const { submissionData, preSelectedRecipe, preSelectedHashtag } = params ?? {};
  const post = openedPost(params);
  // Follows from the id of the opened post, for drafts too, so what a draft holds as its own
  // `formType` is overwritten.
  const formType = post.id ? UPDATE : CREATE;
  // An empty list in the draft still counts as the user's choice; the group from the route steps
  // in only if the draft has no list at all.
  const groups = params?.draft?.groups ?? (params?.group ? [params.group] : []);
  if (params?.draft) return { ...params.draft, formType, groups };
  const { recipe_id, recipe } = submissionData ?? {};
  // An edited story keeps its own text, even if a hashtag is preselected.
  const text = submissionData ? post.comment : preSelectedHashtag;
  // Trimming comes before the blank is added, so that blanks don't pile up with each edit: "Nice
  // " becomes "Nice ", and a missing text stays empty. A preselected recipe wins over that of the
  // story, whose name may be unknown and is then left empty, while its id still tags it.
  return {
    ...post,
    comment: text ? `${text.trimEnd()} ` : '', // the blank separates what the user types next
    recipe: preSelectedRecipe
      ? { id: preSelectedRecipe.id, recipename: preSelectedRecipe.recipename }
      : recipe_id
        ? { id: recipe_id, recipename: recipe?.recipename ?? '' }
        : null,
    formType,
    groups,
  };
}

const styles = StyleSheet.create({
  texts: { gap: 16, marginTop: styling.margin, paddingHorizontal: styling.margin },
  title: {
    ...textStyles.title,
    height: styling.touch,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
});
