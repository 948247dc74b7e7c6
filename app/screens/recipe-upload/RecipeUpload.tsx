/*
 * Runs a form wizard on one shared form: the header buttons and the system back key start async
 * actions, and these decide which page, preview or dialog shows next. Before moving on or leaving,
 * an action lets texts that are still in their fields commit themselves to the form, because
 * validation and the check for unsaved work read the form and not the fields. The set of such
 * texts, the scroll view and the check for open edits reach the steps through the WizardPage
 * context. Pages are switched by local state, so the form outlives each switch.
 */
import { useRef, useState, type ComponentProps, type ReactElement } from 'react';
import { FormProvider, useWatch, type Control, type FieldErrors } from 'react-hook-form';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { CreateShareOverlay } from '@/components/share/CreateShareOverlay';
import { DoneBar } from '@/components/submission/DoneBar';
import { FormProgress } from '@/components/submission/FormProgress';
import { WizardPage, type TypedText } from '@/components/typing/wizardPage';
import { useDebouncedValue } from '@/hooks/useDebouncedValue';
import { useGoBack } from '@/hooks/useGoBack';
import { secondTapOver, useOneAtATime } from '@/hooks/useOneAtATime';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation, type TextKey } from '@/i18n';
import type { RecipeFormValues } from '@/models/forms';
import { afterPress } from '@/platform/afterPress';
import { FormPage } from '@/platform/FormPage';
import { showToast } from '@/services/toast';
import { colors, styling } from '@/theme';
import { countWrittenParts, FORM_PARTS } from '@/utils/recipeForm';

import { RecipePreview } from './RecipePreview';
import { Step1 } from './Step1Basics';
import { Step2 } from './Step2Ingredients';
import { Step3 } from './Step3Instructions';
import { Step4 } from './Step4Times';
import { Step5 } from './Step5Categories';
import { Step6 } from './Step6Extras';
import { useRecipeForm } from './useRecipeForm';
import { WizardHeader, type WizardButton } from './WizardHeader';

/**
 * Ties the field lists below to the keys of the form, so that renaming a form value breaks the
 * build here and not the search for gaps.
 */
type Field = keyof RecipeFormValues;

/** The steps of the first page, with their required fields. */
const steps: { Step: (props: { showsHints: boolean }) => ReactElement; fields: Field[] }[] = [
  { Step: Step1, fields: ['recipename', 'description', 'images', 'video_thumbnail'] },
  { Step: Step2, fields: ['ingredients'] },
  { Step: Step3, fields: ['instructions'] },
  { Step: Step4, fields: ['preptime', 'cookingtime'] },
  { Step: Step5, fields: ['cuisines'] },
];

/**
 * Shared by the check for open edits and the check for missing fields, so both kinds of obstacle
 * look alike.
 */
const warn = (message: string) => showToast({ type: 'warning', message, duration: 3000 });

/** The message for an incomplete form: the missing field that is easiest to overlook. */
function warningFor(errors: FieldErrors<RecipeFormValues>): TextKey {
  // The order of these tests is the priority: if both a photo and a cuisine are missing, the
  // message is about the photo.
  if (errors.images) return 'recipeUpload:RECIPE_PHOTOS_SUB';
  if (errors.video_thumbnail) return 'recipeUpload:RECIPE_MEDIA_INFO';
  if (errors.preptime || errors.cookingtime) return 'recipeUpload:RECIPE_TIME_ERROR';
  if (errors.cuisines) return 'recipeUpload:RECIPE_CATEGORY_DESCRIPTION';
  // Reached when the errors are in other fields, such as the name, the description, the
  // ingredients or the instructions.
  return 'toast:TOAST_EMPTY_FIELDS_WARNING';
}

/** The recipe wizard: five steps on one page, the last on another, then the preview. */
export function RecipeUpload(opened: Parameters<typeof useRecipeForm>[0]) {
  const { t } = useTranslation();
  const goBack = useGoBack();
  // Both ways of saving a draft test the result of `saveDraft` and stay on the screen if it is
  // falsy.
  const { form, isEdit, isSubmitting, hasSomethingToLose, leaveUnsaved, saveDraft, submit } =
    useRecipeForm(opened);
  // Next, back and save in the header share this `run`, and `isRunning` marks the header as busy
  // meanwhile.
  const { isRunning, run } = useOneAtATime();
  const [isLastStep, setLastStep] = useState(false);
  // `next` and `back` return this promise, so the action that turned the page is still running
  // until `secondTapOver` resolves.
  const turnTo = async (isLast: boolean) => {
    setLastStep(isLast);
    await secondTapOver();
  };
  const preview = useVisibilityToggle();
  const shareSheet = useVisibilityToggle();
  const leaving = useVisibilityToggle();

  // Kept in state, not in a ref: when the scroll view mounts, the context value has to change so
  // that its readers render again with it.
  const [page, setPage] = useState<ScrollView | null>(null);
  // Parallel to `steps`: index 1 holds the view of the second step. An entry is null while its
  // view is not mounted.
  const stepViews = useRef<(View | null)[]>([]);
  // Both positions are measured in the window, so their difference does not depend on how far the
  // page is scrolled. With the first step at -300 and the target at 700, the target lies 1000
  // below the top, less one margin. For the first step itself the result would be negative, hence
  // the lower bound of 0. Without a target nothing happens.
  const scrollTo = (target: View | null | undefined) =>
    target?.measureInWindow((_x, y) =>
      stepViews.current[0]?.measureInWindow((_left, top) =>
        page?.scrollTo({ y: Math.max(0, y - top - styling.margin), animated: true })
      )
    );

  // One Set for the life of the wizard, changed in place. Adding to it renders nothing, so read it
  // at the moment of an action and not while rendering.
  const [typedTexts] = useState(() => new Set<TypedText>());
  // Resolves to false, after scrolling to the spot and warning, if a text with a `holder` is still
  // open. Steps can call it too, through the context.
  const isFree = async () => {
    await afterPress(); // the press may have ended the edit
    // An open text without a `holder` does not block, since there is no place to scroll to.
    const open = [...typedTexts].find(({ holder, isOpen }) => holder && isOpen());
    if (!open) return true;
    scrollTo(open.holder?.current);
    warn(t('toast:TOAST_WARNING_EDIT_INGREDIENT'));
    return false;
  };
  // The button whose action is waiting for texts; undefined when none is.
  const [waiting, setWaiting] = useState<WizardButton>();
  // The debounced copy follows 100 ms later, so the two are equal once a wait has lasted that
  // long. A commit that takes 40 ms shows no spinner. They are also equal when nothing waits, but
  // then `waiting` itself is undefined.
  const isSlow = useDebouncedValue(waiting, 100) === waiting;
  /**
   * A button was pressed: texts that are still in the fields go into the form first, and photos that
   * are being made smaller.
   */
  const takeTexts = async (
    button: WizardButton,
    isTaken: (text: TypedText) => boolean = () => true
  ) => {
    await afterPress();
    setWaiting(button);
    // The commits start together and are awaited as a group. If one rejects, the spinner still
    // goes away, but the rejection reaches the caller and the rest of its action does not run.
    const texts = [...typedTexts].filter(isTaken).map(({ commit }) => commit());
    await Promise.all(texts).finally(() => setWaiting(undefined));
  };

  const next = async () => {
    if (isLastStep) return preview.onToggleVisibility(true);
    // Open edits that have a `holder` are left out here, because `isFree` below sends the user
    // back to them.
    await takeTexts('action', ({ holder, isOpen }) => !holder || !isOpen());
    let errors: FieldErrors<RecipeFormValues> | undefined;
    // Used for its validation alone: the success callback is empty, and the other one hands the
    // errors out. If `errors` is still undefined afterwards, the form is valid.
    await form.handleSubmit(
      () => {},
      (found) => {
        errors = found;
      }
    )();
    // Comes after validation, so the fields already show their errors when an open edit stops the
    // user.
    if (!(await isFree())) return;
    if (!errors) return turnTo(true);
    // A constant keeps its narrowed type inside the callback below; the `let` would count as
    // possibly undefined there.
    const gaps = errors;
    // Goes by page order: with errors in `ingredients` and `cuisines` this is 1, the second step.
    // An error in a field that no step lists gives -1, which scrolls nowhere but still warns.
    const first = steps.findIndex(({ fields }) => fields.some((field) => gaps[field]));
    scrollTo(stepViews.current[first]);
    warn(t(warningFor(gaps)));
  };
  // Undoes one layer at a time: first the preview, then the last step, and from the first page it
  // leaves the screen.
  const back = async () => {
    if (preview.isVisible) return preview.onToggleVisibility(false);
    if (isLastStep) return turnTo(false);
    // Must come before `hasSomethingToLose`, or a text that is still in its field would not count
    // as something to lose. No filter is given, so open edits are committed too.
    await takeTexts('back');
    if (hasSomethingToLose()) leaving.onToggleVisibility(true);
    else goBack();
  };
  const saveAndLeave = async () => {
    await takeTexts('save');
    if (await saveDraft()) goBack();
  };
  const saveFromPreview = async () => {
    if (await saveDraft()) setTimeout(goBack, 500); // leaves time to read the toast
  };

  // The header arrow and the system back key share this function, so both go through `run`.
  const leave = () => void run(back);
  useSystemBack(leave);

  return (
    <FormProvider {...form}>
      <WizardPage value={{ typedTexts, page, isShown: !isLastStep, isFree }}>
        <SafeAreaView edges={['top']} style={styles.screen}>
          <WizardHeader
            isBusy={isRunning}
            action={t(isLastStep ? 'recipeUpload:RECIPE_PREVIEW' : 'general:GENERAL_NEXT')}
            loading={isSlow ? waiting : undefined}
            onAction={() => void run(next)}
            onBack={leave}
            onSave={() => void run(saveAndLeave)}
          />
          <Progress control={form.control} />
          {/* Hidden, not unmounted, during the last step, to keep its scroll position. */}
          <FormPage
            bottomOffset={50}
            contentContainerStyle={styles.content}
            ref={setPage}
            style={[styles.screen, isLastStep && styles.hidden]}
            testID="wizard">
            {steps.map(({ Step }, index) => (
              <View
                collapsable={false}
                key={index}
                ref={(view) => {
                  stepViews.current[index] = view;
                }}
                style={index > 0 && styles.step}>
                <Step showsHints={!isEdit} />
              </View>
            ))}
          </FormPage>
          {isLastStep && (
            <FormPage bottomOffset={50} style={styles.screen}>
              <Step6 />
            </FormPage>
          )}
        </SafeAreaView>
        <RecipePreview
          isSubmitting={isSubmitting}
          isVisible={preview.isVisible}
          onClose={preview.onToggleVisibility}
          onSave={() => void saveFromPreview()}
          onSubmit={() => shareSheet.onToggleVisibility(true)}>
          <ShareSheet
            control={form.control}
            isVisible={shareSheet.isVisible}
            onClose={shareSheet.onToggleVisibility}
            onSelect={(groups) => form.setValue('selectedGroups', groups)}
            onSubmit={(sheetClosed) => void submit(sheetClosed)}
          />
        </RecipePreview>
        <ConfirmationPopup
          cancelTitle={t('livestream:UNSAVED_STAY')}
          confirmTitle={t('submission:LEAVE_PAGE')}
          isVisible={leaving.isVisible}
          message={t(isEdit ? 'livestream:UNSAVED_CHANGES_TEXT' : 'submission:LEAVE_DESCRIPTION')}
          onClose={leaving.onToggleVisibility}
          onConfirm={() => {
            leaveUnsaved();
            goBack();
          }}
          title={t('submission:LEAVE_TITLE')}
        />
        <DoneBar />
      </WizardPage>
    </FormProvider>
  );
}

type WithForm<Props> = Props & { control: Control<RecipeFormValues> };

/**
 * Watches the form in a component of its own, so that a new count renders the progress bar and not
 * the whole wizard.
 */
function Progress({ control }: WithForm<object>) {
  const count = useWatch({ control, compute: countWrittenParts });
  return <FormProgress count={count} parts={FORM_PARTS} />;
}

/**
 * `onSelect` writes `selectedGroups` into the form, and this watch brings the new choice back to
 * the overlay.
 */
function ShareSheet({
  control,
  ...props
}: WithForm<Omit<ComponentProps<typeof CreateShareOverlay>, 'selected'>>) {
  const selected = useWatch({ control, name: 'selectedGroups' });
  return <CreateShareOverlay {...props} selected={selected} />;
}

/**
 * The first step does not get `step`, because it sets the padding around its fields itself.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  hidden: { display: 'none' },
  content: { paddingBottom: 60 },
  step: { paddingHorizontal: styling.margin, paddingTop: 24 },
});
