import { IconButton } from '@/components/controls/IconButton';
import { Menu } from '@/components/overlay/Menu';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface RowMenuProps {
  edit: string;
  onEdit: () => void;
  remove: string;
  onRemove: () => void;
}

/** At the end of a row: the ways to change it or take it out. */
export function RowMenu({ edit, onEdit, remove, onRemove }: RowMenuProps) {
  const { t } = useTranslation();
  return (
    <Menu
      options={[
        { label: edit, icon: { set: 'material', name: 'edit' }, onPress: onEdit },
        {
          label: remove,
          icon: { set: 'material', name: 'delete-outline' },
          isWarning: true,
          onPress: onRemove,
        },
      ]}>
      {(open) => (
        <IconButton
          color={colors.gray_11}
          edge="right"
          icon={{ set: 'material', name: 'more-vert' }}
          label={t('general:GENERAL_MORE')}
          onPress={open}
        />
      )}
    </Menu>
  );
}
