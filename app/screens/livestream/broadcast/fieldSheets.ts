/*
 * Joins a visibility toggle with the saving of a single stream field, and offers that pair once
 * per editable field. Each call has a toggle of its own, so two sheets open independently.
 */
import { useLivestreamEdit } from '@/hooks/api/livestreamPlanning';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import type { LivestreamChange } from '@/models/resources';

/** A sheet in which the host changes one field of a stream, wherever that shows. */
function useFieldSheet<Field extends keyof LivestreamChange>(field: Field, streamId: number) {
  const { isVisible, onToggleVisibility: onToggle } = useVisibilityToggle();
  const { onSave, isLoading } = useLivestreamEdit(streamId);
  return {
    isVisible,
    onToggle,
    isLoading,
    // Wraps the bare value for the edit call: for 'title', `onSave('Hello')` sends `{ title:
    // 'Hello' }`.
    onSave: (value: LivestreamChange[Field]) => onSave({ [field]: value }),
  };
}

export const useLivestreamAudience = (streamId: number) => useFieldSheet('type', streamId);
export const useLivestreamEditTitle = (streamId: number) => useFieldSheet('title', streamId);
export const useLivestreamSchedule = (streamId: number) => useFieldSheet('start_date', streamId);
