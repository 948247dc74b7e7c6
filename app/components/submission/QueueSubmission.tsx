import { ScrollView, StyleSheet } from 'react-native';

import {
  submissionKinds,
  useIsPublishing,
  useSubmission,
  type SubmissionKind,
} from '@/hooks/api/publishing/publishing';

import { UploadProgress } from './UploadProgress';

/** Progress rows for what is being published. Renders nothing if there is nothing. */
export function QueueSubmission() {
  if (!useIsPublishing()) return null;
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      testID="upload_strip">
      {submissionKinds.map((kind) => (
        <Row key={kind} kind={kind} />
      ))}
    </ScrollView>
  );
}

function Row({ kind }: { kind: SubmissionKind }) {
  const submission = useSubmission(kind);
  return submission && <UploadProgress {...submission} />;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 60 },
});
