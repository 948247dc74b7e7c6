/*
 * Lets the user search for people and tick or untick them, with the chosen ones in a strip between
 * the search field and the results. The component holds no state: the search text, the results and
 * the choice come in as props, and changes go back through `onChangeText` and `onChoose`. A tap on
 * a result adds or removes that person, and a tap in the strip removes them, so both places work
 * on the same array. Every comparison of people is by `id`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/controls/Avatar';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import { SearchField } from '@/components/search/SearchField';
import { PagedList } from '@/components/states/PagedList';
import { UnhappyState } from '@/components/states/UnhappyState';
import { ChosenStrip } from '@/components/tiles/ChosenStrip';
import { useTranslation } from '@/i18n';
import type { RoomMember } from '@/models/records';
import { useOwnId } from '@/store/ownId';
import { colors, fonts, radii, styling, textStyles } from '@/theme';
import { windowHeight } from '@/utils/windowSize';

import { PersonNames } from './PersonNames';

interface PeoplePickerProps {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Has the type of the `list` prop of `PagedList`, to which it is passed unchanged. It is shown
   * only while `text` isn't empty.
   */
  found: ComponentProps<typeof PagedList<RoomMember>>['list'];
  chosen: RoomMember[];
  /**
   * Gets the whole new choice, not the difference. The array is a new one each time, and `chosen`
   * itself is never mutated.
   */
  onChoose: (chosen: RoomMember[]) => void;
  isLocked?: boolean; // the choice is being sent
}

/** Searches for people to choose. The chosen ones stay visible above the results. */
export function PeoplePicker(props: PeoplePickerProps) {
  const { text, onChangeText, found, chosen, onChoose, isLocked = false } = props;
  const { t } = useTranslation();
  // Made a string because it is compared with `item.id` by `===`, which would never match a
  // number.
  const ownId = String(useOwnId());
  // Compares ids rather than objects, as a new search can bring the same person as another object.
  const isChosen = (id: string) => chosen.some((person) => person.id === id);
  // Also serves the strip, where people can be removed even when the current results don't contain
  // them.
  const remove = (id: string) => onChoose(chosen.filter((person) => person.id !== id));
  return (
    <View style={styles.picker}>
      <SearchField
        containerStyle={styles.search}
        onChangeText={onChangeText}
        placeholder={t('createGroup:SEARCH_PEOPLE')}
        testID="people_search"
        text={text}
      />
      <ChosenStrip
        height={FACE + 4 + textStyles.small.lineHeight + 8}
        renderRow={({ id, displayName, picture }) => (
          <Touchable disabled={isLocked} onPress={() => remove(id)} style={styles.person}>
            <View>
              <Avatar size={FACE} source={picture} />
              <Mark color={colors.gray_2} name="close" />
            </View>
            <Text numberOfLines={1} style={styles.personName}>
              {displayName}
            </Text>
          </Touchable>
        )}
        rows={chosen}
        testID="chosen_people"
      />
      {text === '' ? (
        <UnhappyState showImage={hasSpace} text={t('createGroup:SEARCH_PEOPLE_PLACEHOLDER')} />
      ) : (
        <PagedList
          empty={{ text: t('search:SEARCH_EMPTY'), showImage: hasSpace }}
          keyboardDismissMode="on-drag" // it lies on the last ones
          list={found}
          renderItem={({ item }) => (
            <Row
              isChosen={isChosen(item.id)}
              isLocked={isLocked}
              isMe={item.id === ownId}
              onPress={() => (isChosen(item.id) ? remove(item.id) : onChoose([...chosen, item]))}
              person={item}
            />
          )}
          style={styles.picker}
        />
      )}
    </View>
  );
}

interface RowProps {
  person: RoomMember;
  /**
   * The user's own row appears checked but is disabled, and the user isn't added to `chosen` by
   * this.
   */
  isMe: boolean;
  isChosen: boolean;
  isLocked: boolean;
  onPress: () => void;
}

/** People with a status are in the room already. They can't be chosen, and neither can the user. */
function Row({ person, isMe, isChosen, isLocked, onPress }: RowProps) {
  const { t } = useTranslation();
  const { picture, status } = person;
  // Any status counts, whatever its value. Such a row is faded, disabled and labelled, but it has
  // no check mark unless the person is also in `chosen`.
  const isIn = status !== undefined;
  return (
    <Touchable
      aria-checked={isChosen || isMe}
      disabled={isIn || isMe || isLocked}
      onPress={onPress}
      role="checkbox"
      style={styles.row}>
      <View style={isIn && styles.veiled}>
        <Avatar size={48} source={picture} />
        {(isChosen || isMe) && <Mark color={colors.red_4} name="check" />}
      </View>
      <PersonNames isQuiet={isIn} person={person} usernameLines={3} />
      {isIn && <Text style={styles.status}>{t('createGroup:GROUP_INVITED')}</Text>}
    </Touchable>
  );
}

/**
 * Sits on the lower right corner of a picture, 2 points beyond its edges. It is positioned
 * absolutely, so the picture needs a `View` of its own around both.
 */
const Mark = ({ name, color }: { name: 'check' | 'close'; color: string }) => (
  <View style={[styles.mark, { backgroundColor: color }]}>
    <Icon color={colors.white} name={name} set="material" size={12} />
  </View>
);

/**
 * Calculated once, when the module loads. On lower windows the hint and the empty result show
 * their text without a picture.
 */
const hasSpace = windowHeight >= 700; // for a picture, too
/**
 * The height of the strip is built from this: 52 for the picture, 4 for the gap in `person`, one
 * line of small text and 8 more. A change to that gap has to be made in both places.
 */
const FACE = 52;
/**
 * Wider than the picture to give the name more room. That leaves (80 - 52) / 2 = 14 on either side
 * of the picture, and `person` moves left by the same 14.
 */
const PERSON = 80; // with the name below

const styles = StyleSheet.create({
  picker: { flex: 1 },
  search: { marginHorizontal: styling.margin, marginVertical: 12 },
  person: {
    left: -(PERSON - FACE) / 2, // aligns the pictures with the margin
    alignItems: 'center',
    gap: 4,
    width: PERSON,
    paddingHorizontal: 4,
  },
  personName: { ...textStyles.small, maxWidth: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    paddingHorizontal: styling.margin,
    paddingVertical: 8,
  },
  veiled: { opacity: 0.4 },
  status: { ...textStyles.small, color: colors.gray_11, fontFamily: fonts.lato.bold },
  mark: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: radii.round,
  },
});
