import { IconButton } from '@/components/controls/IconButton';
import { useTranslation } from '@/i18n';

import { Menu, type MenuOption } from './Menu';

interface MoreMenuProps {
  options: MenuOption[];
  color?: string;
}

/** Three dots at the right end of a header or row, for what else can be done there. */
export function MoreMenu({ options, color }: MoreMenuProps) {
  const { t } = useTranslation();
  return (
    <Menu options={options}>
      {(open) => (
        <IconButton
          color={color}
          edge="right"
          icon={{ set: 'material', name: 'more-vert' }}
          label={t('general:GENERAL_MORE')}
          onPress={open}
        />
      )}
    </Menu>
  );
}
