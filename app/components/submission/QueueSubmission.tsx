/*
 * Shows a strip of upload rows, one page per kind of submission, while something is being
 * published. The whole strip is a single entry of `RemovableRows`: emptying `rows` hands its
 * removal to that component. Each `Row` reads its own submission.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { RemovableRows } from '@/components/states/RemovableRows';
import {
  submissionKinds,
  useIsPublishing,
  useSubmission,
  type SubmissionKind,
} from '@/hooks/api/publishing/publishing';

import { UploadProgress } from './UploadProgress';

/**
 * Progress rows for what is being published. Afterwards they collapse, so that users see how the
 * feed below moves up.
 */
export function QueueSubmission() {
  const isPublishing = useIsPublishing();
  return (
    <RemovableRows
      renderRow={() => (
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
      )}
      rows={isPublishing ? strip : []}
    />
  );
}

/**
 * Kept outside the component so that the array and its id stay the same across renders.
 */
const strip = [{ id: 'strip' }];

/**
 * A component of its own, so that the hook is called once per kind. A kind without a submission
 * renders nothing and takes no page.
 */
function Row({ kind }: { kind: SubmissionKind }) {
  const submission = useSubmission(kind);
  return submission && <UploadProgress {...submission} />;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 60 },
});
