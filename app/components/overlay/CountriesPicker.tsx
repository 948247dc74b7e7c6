/*
 * Fills the screen with a searchable list of countries and reports the one that is tapped. The
 * outer component only controls the overlay; the inner one holds the search and lives as long as
 * the overlay shows its content. Typing changes the field at once but the filter a moment later,
 * so a long list isn't filtered anew with each keystroke.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/controls/CloseButton';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { Touchable } from '@/components/controls/Touchable';
import type { PhoneCountry } from '@/services/country';
import { colors, fonts, styling } from '@/theme';

import { FocusOverlay } from './FocusOverlay';

interface ListProps {
  /**
   * Shown in the given order. `value` is the key of a row, so it has to be unique.
   */
  countries: readonly PhoneCountry[];
  onSelect: (country: PhoneCountry) => void;
  onClose: () => void;
}

/** A full-screen list of countries with their dial codes, to search and choose from. */
export function CountriesPicker({ isVisible, ...props }: ListProps & { isVisible: boolean }) {
  return (
    <FocusOverlay
      fullScreen
      onClose={props.onClose}
      onRequestClose={props.onClose}
      overlayStyle={styles.page}
      showOverlay={isVisible}>
      <CountryList {...props} />
    </FocusOverlay>
  );
}

const SEARCH_PAUSE = 100; // ms without a keystroke

/** Mounted with each opening, so that the search starts empty. */
function CountryList({ countries, onSelect, onClose }: ListProps) {
  // The overlay covers the whole screen, so the list keeps clear of the status bar and the home
  // indicator itself.
  const insets = useSafeAreaInsets();
  const [text, setText] = useState('');
  // In lower case, like the labels it is compared with. It may match anywhere in a label: "land"
  // finds Finland and Iceland. Empty, it matches them all. Dial codes aren't searched.
  const [search, setSearch] = useState('');
  // Each keystroke cancels the timer of the one before. Three letters typed 50 ms apart filter the
  // list once, 100 ms after the last. The cleanup also stops a timer that is pending when the list
  // closes.
  useEffect(() => {
    const timer = setTimeout(() => setSearch(text.toLowerCase()), SEARCH_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  // The parent gets the country before it is asked to close, so both changes can show in one
  // render.
  const choose = (country: PhoneCountry) => {
    onSelect(country);
    onClose();
  };
  return (
    <>
      <View style={[styles.top, { paddingTop: insets.top + 12 }]}>
        <CloseButton edge="left" onPress={onClose} />
        <InputField
          autoCorrect={false}
          containerStyle={styles.search}
          onChangeText={setText}
          placeholder="Enter Country Name"
          value={text}
        />
      </View>
      <FlatList
        ListEmptyComponent={
          <Text style={styles.nothing}>
            Sorry we couldn&apos;t find what you&apos;re looking for
          </Text>
        }
        contentContainerStyle={{ paddingBottom: insets.bottom }}
        data={countries.filter(({ label }) => label.toLowerCase().includes(search))}
        keyExtractor={({ value }) => value}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <Touchable onPress={() => choose(item)} style={styles.row}>
            <Text style={styles.country}>
              {item.flag} {item.label}
              {'  '}({item.phone})
            </Text>
          </Touchable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: styling.margin,
    paddingBottom: 12,
  },
  search: { flex: 1 },
  row: {
    justifyContent: 'center',
    minHeight: 56,
    marginHorizontal: styling.margin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray_7,
  },
  country: { fontSize: 16 },
  nothing: { margin: 24, fontFamily: fonts.lato.bold, fontSize: 16, textAlign: 'center' },
});
