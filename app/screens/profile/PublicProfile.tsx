/*
 * Lays out another person's page: a header with a menu, the details, and the entries of
 * publicPages. The two block lists in the user's own stored profile decide what the pages hold: if
 * either has this person's id, ProfileBlocked takes their place, while details and menu stay. The
 * menu and ProfileBlocked both lead to the same confirming popup, and when the lists in the store
 * change the page opens or closes by itself.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { IconButton } from '@/components/controls/IconButton';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { BlockConfirmPopup } from '@/components/overlay/BlockConfirmPopup';
import { useSheets } from '@/components/overlay/useSheets';
import { useTranslation } from '@/i18n';
import type { User } from '@/models/records';
import { useAppSelector } from '@/store';
import { colors } from '@/theme';

import { CollapsingHeaderPages } from './CollapsingHeaderPages';
import { ProfileBlocked } from './ProfileBlocked';
import { PublicDetails } from './PublicDetails';
import { publicPages } from './PublicPages';
import { useProfileShare } from './useProfileShare';

/** Somebody else's page, as far as neither of the two has blocked the other. */
export function PublicProfile({ person }: { person: User }) {
  const { t } = useTranslation();
  const { id, name } = person;
  const { blocked, blocked_by } = useAppSelector(
    ({ authentication }) => authentication.profileData
  );
  // A list that is absent from the profile counts as having nobody in it.
  const isBlocked = blocked?.includes(id) ?? false;
  // isClosed hides the pages whichever side has blocked, while isBlocked covers only the user's
  // own block. If just the other person has blocked, isClosed is true and isBlocked false, so the
  // menu still offers to block and not to unblock. isClosed is also the key of
  // CollapsingHeaderPages, so a change mounts the pages anew.
  const isClosed = isBlocked || (blocked_by?.includes(id) ?? false);
  const { onShare, renderShareOverlay } = useProfileShare(person, false);
  // One state serves both sheets, and they are mounted only once isUsed is true.
  const { isUsed, open, on } = useSheets<'options' | 'block'>();

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent
        isBack
        isRight
        renderRightIcon={() => (
          <IconButton
            edge="right"
            icon={{ set: 'material', name: 'more-horiz' }}
            label={t('general:GENERAL_MORE')}
            onPress={() => open('options')}
            testID="profile_options_btn"
          />
        )}
        title={name}
      />
      <CollapsingHeaderPages
        key={String(isClosed)}
        pages={publicPages}
        renderPage={({ Page }, listProps) =>
          isClosed ? (
            <ProfileBlocked {...listProps} isBlocked={isBlocked} onUnblock={() => open('block')} />
          ) : (
            <Page {...listProps} person={person} />
          )
        }>
        <PublicDetails person={person} />
      </CollapsingHeaderPages>
      {isUsed && (
        <>
          <ActionSheet
            {...on('options')}
            options={[
              { label: t('share:SHARE_TO'), onPress: onShare },
              {
                label: t(isBlocked ? 'profile:PROFILE_UNBLOCK' : 'profile:PROFILE_BLOCK'),
                // Nothing is blocked by this press: it moves on to the popup, which gets isBlocked
                // to know which way to ask.
                onPress: () => open('block'),
                isWarning: true,
              },
            ]}
            title={name}
          />
          <BlockConfirmPopup {...on('block')} blocked={isBlocked} id={id} name={name} />
        </>
      )}
      {renderShareOverlay()}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
