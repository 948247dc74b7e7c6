import { MoreMenu } from '@/components/overlay/MoreMenu';
import { colors } from '@/theme';

interface RowMenuProps {
  edit: string;
  onEdit: () => void;
  remove: string;
  onRemove: () => void;
}

/** At the end of a row: the ways to change it or take it out. */
export const RowMenu = ({ edit, onEdit, remove, onRemove }: RowMenuProps) => (
  <MoreMenu
    color={colors.gray_11}
    options={[
      { label: edit, icon: { set: 'material', name: 'edit' }, onPress: onEdit },
      {
        label: remove,
        icon: { set: 'material', name: 'delete-outline' },
        isWarning: true,
        onPress: onRemove,
      },
    ]}
  />
);
