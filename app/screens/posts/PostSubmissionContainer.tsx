/*
 * Lets the user write or edit a question or a recommendation, with the route name choosing between
 * the two. `ResumeChanges` comes first and hands over changes to resume, if there are any;
 * `PostForm` then turns what was opened into starting values for `usePostForm`, which holds them
 * from there on. Text fields and media write through `change`, media work is reported through
 * `waitFor`, and the form ends in `publish` or in the leave sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { LeaveSheet } from '@/components/submission/LeaveSheet';
import { ResumeChanges } from '@/components/submission/ResumeChanges';
import { SubmissionPage } from '@/components/submission/SubmissionPage';
import { SubmitBar } from '@/components/submission/SubmitBar';
import { publishForm } from '@/hooks/api/publishing/publishing';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routing/routes';
import { showToast } from '@/services/toast';
import { styling } from '@/theme';

import { lacksCover, MediaSubmission } from './MediaSubmission';
import { openedPost, type PostFormParams } from './openedPost';
import { usePostForm } from './usePostForm';

/**
 * Keyed by route name. `kind` goes to the draft, the form state and the publishing call; `title`
 * heads new posts only, as edited ones share a common title.
 */
const forms = {
  'Question Submission': {
    kind: 'question',
    title: 'submission:QUESTION_PAGE_TITLE',
    failure: 'toast:TOAST_FAILED_QUESTION_SUBMIT',
  },
  'Recommendation Submission': {
    kind: 'recommendation',
    title: 'submission:RECOMMENDATION_PAGE_TITLE',
    failure: 'toast:TOAST_FAILED_RECOMMENDATION_SUBMIT',
  },
} as const;

const SHORTEST = 10; // characters

/** The form for a question or a recommendation, new or published before. */
export function PostSubmissionContainer({ route }: ScreenProps<keyof typeof forms>) {
  // The route may come without params, which means an empty new post.
  const { submissionData, draft } = route.params ?? {};
  // Resumed changes win over a draft from the route.
  return (
    <ResumeChanges id={submissionData?.id} kind={forms[route.name].kind}>
      {(changes) => (
        <PostForm draft={changes ?? draft} name={route.name} submissionData={submissionData} />
      )}
    </ResumeChanges>
  );
}

interface PostFormProps extends PostFormParams {
  name: keyof typeof forms;
}

/**
 * Everything but the name is gathered in `opened`, which `openedPost` turns into the starting
 * values.
 */
function PostForm({ name, ...opened }: PostFormProps) {
  const { kind, title, failure } = forms[name];
  const { t } = useTranslation();
  const leaveSheet = useVisibilityToggle();
  // Set anew by each submit, so a message stays while the user types and goes with the next valid
  // attempt.
  const [commentError, setCommentError] = useState('');
  const { values, change, waitFor, draft, saveDraft, publish, withdraw, isSubmitting } =
    usePostForm(kind, openedPost(opened), opened.draft);
  const { comment, photos, pendingPhotos, video, video_thumbnail } = values;

  // Stores the result even when it is empty, as that clears an earlier message. `publishForm`'s
  // promise is returned to `publish`, and a rejection that comes back from there ends in the
  // toast.
  const submit = () => {
    const error = findError(comment, t('general:GENERAL_MIN_LENGTH_ERROR'));
    setCommentError(error);
    if (error) return;
    publish((post) => publishForm(kind, post)).catch(() =>
      showToast({ type: 'danger', message: t(failure) })
    );
  };
  // Disables the button for blanks only, while `findError` counts characters as typed. So "Nice"
  // enables the button, but pressing it reports a text that is too short, as 4 is below 10.
  const lacksText = comment.trim() === '';
  // Serves the back button and the save button alike. `withdraw` runs before the sheet opens, so
  // it has happened whatever the user chooses there.
  const leave = () => {
    withdraw();
    leaveSheet.onToggleVisibility(true);
  };
  // The name given to the media strip joins kind and id, as in "question 12", so that two edited
  // posts don't share one.
  return (
    <SubmissionPage
      corner={<Button onPress={leave} title={t('general:GENERAL_SAVE')} variant="link" />}
      cornerWidth={56}
      footer={
        <SubmitBar
          disabled={lacksText || lacksCover(values)}
          isLoading={isSubmitting}
          missing={lacksText && 'submission:LACKS_TEXT'}
          onPress={submit}
          testID="publish_btn"
          title={t('submission:SUBMISSION_PUBLISH')}
        />
      }
      onBack={leave}
      title={t(values.id ? 'general:GENERAL_EDIT' : title)}>
      <View style={styles.texts}>
        <InputField
          maxLength={50}
          onChangeText={(text) => change({ title: text })}
          placeholder={t('submission:SUBMISSION_TITLE')}
          testID="post_title"
          value={values.title}
        />
        <InputField
          errorMessage={commentError}
          multiline
          onChangeText={(text) => change({ comment: text })}
          placeholder={t('submission:SUBMISSION_WRITE_YOUR_POST')}
          style={styles.comment}
          testID="post_comment"
          value={comment}
        />
      </View>
      <MediaSubmission
        pendingPhotos={pendingPhotos}
        form={`${kind} ${values.id}`}
        onChange={change}
        onWait={waitFor}
        photos={photos}
        video={video}
        video_thumbnail={video_thumbnail}
      />
      <LeaveSheet
        isVisible={leaveSheet.isVisible}
        onClose={leaveSheet.onToggleVisibility}
        onDiscard={() => void draft.discard()}
        onSave={saveDraft}
      />
    </SubmissionPage>
  );
}

/**
 * Returns an empty string when there is nothing to complain about. The empty comment is tested
 * first, or it would count as too short; 9 characters fail and 10 pass.
 */
function findError(comment: string, tooShort: string) {
  if (comment === '') return 'Comment is required';
  return comment.length < SHORTEST ? tooShort : '';
}

const styles = StyleSheet.create({
  texts: { gap: styling.gap, marginBottom: styling.margin, paddingHorizontal: styling.margin },
  comment: { height: 180, textAlignVertical: 'top' },
});
