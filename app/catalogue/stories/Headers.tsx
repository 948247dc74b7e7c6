/*
 * Shows the page header in several forms, and the two back controls for screens that don't use it.
 * Nothing here holds state, and the header variants differ only in the props they are given.
 */
import { View } from 'react-native';

import { CloseButton } from '@/components/controls/CloseButton';
import { IconButton } from '@/components/controls/IconButton';
import { BackButton } from '@/components/header/BackButton';
import { BackIcon } from '@/components/header/BackIcon';
import { HeaderComponent } from '@/components/header/HeaderComponent';
import { colors } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

/**
 * For controls of its own, the header gets isLeft and isRight together with the two render
 * functions, in place of isBack. Their handlers are empty, so pressing them does nothing. The back
 * controls stand on a coloured ground because one of them is white.
 */
export function Headers() {
  const { title } = useSamples();
  return (
    <>
      <Example title="Back and title">
        <HeaderComponent isBack title={title} />
      </Example>
      <Example title="Capitals, search">
        <HeaderComponent isBack isSearch isUppercase title={title} />
      </Example>
      <Example title="Own controls">
        <HeaderComponent
          isLeft
          isRight
          renderLeftIcon={() => <CloseButton edge="left" onPress={() => {}} />}
          renderRightIcon={() => (
            <IconButton
              edge="right"
              icon={{ set: 'material', name: 'more-vert' }}
              label="More"
              onPress={() => {}}
              size={20}
            />
          )}
          title={title}
        />
      </Example>
      <Example title="Back buttons for screens without this header">
        <View style={{ flexDirection: 'row', gap: 20, padding: 12, backgroundColor: colors.red_3 }}>
          <BackIcon />
          <BackButton color={colors.white} />
        </View>
      </Example>
    </>
  );
}
