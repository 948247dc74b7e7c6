/*
 * Leads the user through the steps of creating a group and sends it at the end. `useGroupForm`
 * holds the fields for all steps, so a step can unmount without losing them, and `steps` says what
 * comes before and after each. The button in the footer runs `next`, which commits typed text,
 * checks the step again and moves on. On the last step it opens a popup instead, whose
 * confirmation runs `create`. A second popup asks before the user leaves a form that has been
 * begun.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ConfirmationPopup } from '@/components/overlay/ConfirmationPopup';
import { DoneBar } from '@/components/submission/DoneBar';
import { FormProgress } from '@/components/submission/FormProgress';
import { WizardPage, type TypedText } from '@/components/typing/wizardPage';
import { useCreateGroup } from '@/hooks/api/chat/createGroup';
import { useCloseScreen } from '@/hooks/useCloseScreen';
import { useConfirmLeaving } from '@/hooks/useConfirmLeaving';
import { useGoBack } from '@/hooks/useGoBack';
import { secondTapOver, useOneAtATime } from '@/hooks/useOneAtATime';
import { useSystemBack } from '@/hooks/useSystemBack';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { fill, useTranslation, type TextKey } from '@/i18n';
import { afterPress } from '@/platform/afterPress';
import { KeyboardFooter } from '@/platform/keyboard';
import { go } from '@/routing/navigate';
import { mixpanel } from '@/services/analytics';
import { showToast } from '@/services/toast';
import { colors, footerBar, styling, textStyles } from '@/theme';

import { GroupDetailsForm } from './GroupDetailsForm';
import { GroupIntro } from './GroupIntro';
import { GroupMemberPicker } from './GroupMemberPicker';
import { GroupPreview } from './GroupPreview';
import { GroupPurpose } from './GroupPurpose';
import { findMissing, FORM_PARTS, groupOf, useGroupForm, type Step } from './useGroupForm';

interface StepTexts {
  title: TextKey;
  button: TextKey;
  /**
   * Where going back leads. Without it, going back leaves the screen.
   */
  before?: Step;
  /**
   * Where the button leads. Without it, the button asks for confirmation to create the group.
   */
  after?: Step;
}

/**
 * `before` and `after` must mirror each other: if "details" leads to "preview", then "preview" has
 * to lead back to "details". A new step has to be linked in from both of its neighbours.
 */
const steps: Record<Step, StepTexts> = {
  details: {
    title: 'home:CREATE_MODAL_TITLE',
    button: 'createGroup:PREVIEW_INFO',
    after: 'preview',
  },
  preview: {
    title: 'createGroup:PREVIEW_INFO',
    button: 'general:GENERAL_NEXT',
    before: 'details',
    after: 'purpose',
  },
  purpose: {
    title: 'home:CREATE_MODAL_TITLE',
    button: 'createGroup:ADD_MEMBERS',
    before: 'preview',
    after: 'members',
  },
  members: {
    title: 'createGroup:ADD_MEMBERS',
    button: 'home:CREATE_MODAL_TITLE',
    before: 'purpose',
  },
};

/** Creates a group in four steps: details, preview, purpose and members. */
export function CreateGroup() {
  const { t } = useTranslation();
  const { fields, change, latest, filled } = useGroupForm();
  const [step, setStep] = useState<Step>('details');
  const { title, button, before, after } = steps[step];
  const intro = useVisibilityToggle(true);
  // Stays visible when creating fails, so the user can try again from the same popup or go back to
  // editing.
  const creation = useVisibilityToggle();
  const { createGroup, isLoading } = useCreateGroup();
  const { isRunning, run } = useOneAtATime();
  const navigation = useNavigation();
  // The form can't change while it is being sent.
  const isCreating = creation.isVisible || isLoading;
  const closeScreen = useCloseScreen();
  // Starts the timer for the event that `create` tracks under the same name, so Mixpanel adds the
  // time spent. The two names have to stay equal.
  useEffect(() => mixpanel.timeEvent('create_group'), []);

  // Kept in state rather than in a ref, so that a render follows once the scroll view is there.
  // The description editor then gets it through `WizardPage` for sorting its rows. It becomes null
  // again when the details step unmounts.
  const [page, setPage] = useState<ScrollView | null>(null);
  // The same set for as long as the screen is mounted. It is mutable and changing it causes no
  // render, so `next` reads it at the moment of the press.
  const [typedTexts] = useState(() => new Set<TypedText>());
  const [isDescribing, setDescribing] = useState(false); // text was typed, but not added yet
  const [isUploading, setUploading] = useState(false);

  // An upload blocks the button only on the details step. The line below the button stays empty
  // meanwhile, as nothing is missing that the user could add.
  const isWaiting = step === 'details' && isUploading;
  // Either the text key of what is still missing, which is shown below the button, or undefined if
  // the step is complete.
  const missing = findMissing(step, fields, isDescribing);
  const next = async () => {
    if (!after) return creation.onToggleVisibility(true);
    await afterPress();
    // Text that was typed but not added yet must get into the form before the step changes,
    // because the fields unmount with their step.
    await Promise.all([...typedTexts].map(({ commit }) => commit()));
    // Committing may have changed the form, while `fields` is still the value from the render in
    // which the button was pressed. That is why the check reads `latest.current`, and why it
    // leaves out `isDescribing`, which is just as old.
    if (findMissing(step, latest.current)) return;
    setStep(after);
    // The button stays in the same place and now belongs to the next step. Waiting here keeps
    // `next` from finishing as soon as the step is set, so that a double tap doesn't skip a step.
    await secondTapOver();
  };

  // `filled` alone isn't enough: a description that is typed but not added, or a picture that is
  // still uploading, would be lost as well.
  const leaving = useConfirmLeaving(filled > 0 || isDescribing || isUploading);
  const goBack = useGoBack();
  // Used for both the header and the system's back action, so they go back by one step alike.
  const back = () => (before ? setStep(before) : goBack());
  useSystemBack(back);

  const create = async () => {
    const group = groupOf(fields);
    // A falsy result ends it here: no event, no toast, and the user stays on the form with all
    // fields kept.
    if (!(await createGroup(group))) return;
    mixpanel.track('create_group');
    const message = fill(t('createGroup:GROUP_SUCCESS_TOAST'), { name: group.name });
    showToast({ type: 'success', message });
    creation.onToggleVisibility(false);
    // Leaves through `leaving`, as the form is still filled at this point. If the user has moved
    // to another screen while the request ran, `closeScreen` is called instead of navigating to
    // the threads.
    leaving.leave(() => (navigation.isFocused() ? go('Home Threads') : closeScreen()));
  };
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack onBack={back} title={t(title)} />
      {step !== 'preview' && <FormProgress count={filled} parts={FORM_PARTS} />}
      <WizardPage value={{ typedTexts, page, isShown: true, isFree: async () => true }}>
        {step === 'details' && (
          <GroupDetailsForm
            change={change}
            fields={fields}
            isDescribing={isDescribing}
            onDescribing={setDescribing}
            onUploading={setUploading}
            setPage={setPage}
          />
        )}
      </WizardPage>
      {step === 'preview' && <GroupPreview fields={fields} />}
      {step === 'purpose' && <GroupPurpose change={change} fields={fields} />}
      {step === 'members' && <GroupMemberPicker change={change} members={fields.members} />}
      <KeyboardFooter style={[styles.footer, isRunning && styles.busy]}>
        <View style={styles.next}>
          <Button
            disabled={isWaiting || missing !== undefined}
            onPress={() => void run(next)}
            testID="create_group_next_btn"
            title={t(button)}
          />
          <Text aria-live="polite" style={styles.missing} testID="missing_line">
            {missing && !isWaiting && t(missing)}
          </Text>
        </View>
      </KeyboardFooter>
      <GroupIntro isVisible={intro.isVisible} onClose={() => intro.onToggleVisibility(false)} />
      <ConfirmationPopup
        cancelTitle={t('createGroup:BACK_TO_EDIT')}
        closeIcon={false}
        confirmTitle={t('createGroup:CREATE_GROUP_YES')}
        isVisible={leaving.isAsking}
        message={t('createGroup:LEAVE_MODAL_DESCRIPTION')}
        onClose={leaving.stay}
        onConfirm={() => leaving.leave()}
        title={t('submission:LEAVE_TITLE')}
      />
      <ConfirmationPopup
        cancelDisabled={isLoading}
        cancelTitle={t('createGroup:BACK_TO_EDIT')}
        closeIcon={false}
        confirmTitle={t('createGroup:CREATE_GROUP_YES')}
        isLoading={isLoading}
        isVisible={!leaving.isAsking && isCreating}
        message={t('createGroup:CREATE_CONFIRM_MESSAGE')}
        onClose={creation.onToggleVisibility}
        onConfirm={() => void create()}
        title={fill(t('createGroup:CREATE_CONFIRM_TITLE'), { name: fields.name })}
      />
      <DoneBar />
    </SafeAreaView>
  );
}

/**
 * `busy` stops touches on the whole footer while `next` runs. `missing` reserves one line, so the
 * button doesn't move when a hint appears.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  footer: footerBar,
  next: { gap: 4, paddingHorizontal: styling.margin, paddingTop: 12, paddingBottom: 8 },
  missing: {
    ...textStyles.small,
    minHeight: textStyles.small.lineHeight, // keeps its height while empty
    color: colors.gray_2,
    textAlign: 'center',
  },
  busy: { pointerEvents: 'none' },
});
