/*
 * Shows the groups open to new members as a paged list of cards, in one column or two, and loads
 * it again when the screen regains focus. If the route asks for it, a tooltip explains the first
 * card until it is closed. Request buttons in the cards reach the form through events, which is
 * why the forms are mounted once beside the list. Apart from that, scrolling is timed for
 * analytics.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewToken } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/controls/Text';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { Tooltip } from '@/components/overlay/Tooltip';
import { OnlinePage } from '@/components/states/OnlinePage';
import { PagedList } from '@/components/states/PagedList';
import { TapHint } from '@/components/tour/TapHint';
import { useGetJoinnableRooms } from '@/hooks/api/chat/rooms';
import { usePageReady } from '@/hooks/usePageReady';
import { useRefocusEffect } from '@/hooks/useRefocusEffect';
import { useTranslation } from '@/i18n';
import type { PublicRoom } from '@/models/records';
import type { ScreenProps } from '@/routing/routes';
import { mixpanel } from '@/services/analytics';
import { colors, fonts, hexAlpha, textStyles } from '@/theme';

import { ErrorFetchView } from './ErrorFetchView';
import { GroupChatCard, LoadingGroupChatList } from './GroupChatCard';
import { JoinGroupForms } from './JoinFormModal';

/** The groups that the user can ask to join. */
export function JoinnableGCRooms({ route }: ScreenProps<'Joinnable GC Rooms'>) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  // 800 by 400 gives two columns; a square window gives one. The list has this number as its key,
  // because React Native can't change `numColumns` on a mounted list, so turning the phone builds
  // it anew.
  const columns = width > height ? 2 : 1;
  const list = useGetJoinnableRooms();
  useRefocusEffect(list.refetch); // there is no event for the answer to a request
  const onSeen = useSeenGroups();
  const isReady = usePageReady();
  // Closing is remembered for as long as the screen is mounted, so the tooltip doesn't come back
  // although the route parameter stays true.
  const [isTooltipClosed, setTooltipClosed] = useState(false);
  const closeTooltip = () => setTooltipClosed(true);
  const showsTooltip = route.params?.showTooltip === true && isReady && !isTooltipClosed;

  const renderCard = ({ item, index }: { item: PublicRoom; index: number }) => {
    // Only the first card gets a tooltip. It then serves twice, in the list and in the spotlight,
    // so a tap on either copy does the same. The spotlight is given the width of one column: 800
    // with two columns makes 400.
    const card = <GroupChatCard closeTooltip={closeTooltip} index={index} room={item} />;
    return (
      <View style={columns > 1 && styles.half}>
        {index > 0 ? (
          card
        ) : (
          <Tooltip
            backdropStyle={styles.backdrop}
            content={<Peek />}
            isVisible={showsTooltip}
            onClose={closeTooltip}
            side="bottom"
            spotlight={
              <View style={{ width: width / columns }}>
                {card}
                <TapHint style={styles.finger} />
              </View>
            }>
            {card}
          </Tooltip>
        )}
      </View>
    );
  };
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <HeaderComponent isBack title={t('joinGroup:JOIN_GROUP')} />
      <OnlinePage>
        <PagedList
          contentContainerStyle={styles.list}
          empty={{ text: t('joinGroup:NO_GROUP_ERROR') }}
          failed={<ErrorFetchView onPressPrimary={list.refetch} />}
          key={columns}
          list={list}
          loading={<LoadingGroupChatList />}
          numColumns={columns}
          onRefresh={list.refetch}
          onViewableItemsChanged={onSeen}
          renderItem={renderCard}
        />
      </OnlinePage>
      <JoinGroupForms />
    </SafeAreaView>
  );
}

function Peek() {
  const { t } = useTranslation();
  return (
    <>
      <Text style={styles.peekTitle}>{t('home:DAY_3_TITLE_1')}</Text>
      <Text style={styles.peekText}>{t('home:DAY_3_TEXT_1')}</Text>
    </>
  );
}

/** Reports to analytics how far the user has scrolled, and for how long they stayed there. */
function useSeenGroups() {
  // The index of the lowest card seen at the last report. It is a ref, so scrolling draws nothing
  // again and `track` reads the present value even when called from the first effect's cleanup.
  const last = useRef(0);
  const track = () => mixpanel.track('join_group', { impression: last.current + 1 });
  // Mixpanel adds the time since `timeEvent` to the next event of that name. The cleanup sends the
  // last stretch, which no further scrolling would report.
  useEffect(() => {
    mixpanel.timeEvent('join_group');
    return track;
  }, []);
  return ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // No visible items give undefined, and an unchanged index returns early too, so the running
    // time isn't cut.
    const index = viewableItems.at(-1)?.index;
    if (index === undefined || index === null || index === last.current) return;
    // Sent before `last` changes, because the time belongs to the old position. Scrolling from
    // index 0 to 3 reports impression 1 with its time; leaving then reports 4.
    track();
    last.current = index;
    mixpanel.timeEvent('join_group');
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingTop: 16, paddingBottom: 20 },
  half: { flex: 1 },
  backdrop: { backgroundColor: colors.black_3 + hexAlpha[40] },
  finger: { right: 50, bottom: 4, width: 50, height: 60 }, // at the button, clear of the bubble
  peekTitle: { ...textStyles.text, color: colors.white, fontFamily: fonts.lato.bold },
  peekText: { ...textStyles.text, marginTop: 4, color: colors.white },
});
