/*
 * Lets a person try the overlays that cover a page: a focus-aware pop-up, two bottom sheets and a
 * chain of action sheets. State lives in six independent visibility toggles; buttons and sheet
 * options change them, and the overlays read them and hand back their close events. Navigation is
 * needed only for the pop-up, whose inner button leaves the screen while the pop-up is still open.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { ActionSheet } from '@/components/overlay/ActionSheet';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { FocusOverlay } from '@/components/overlay/FocusOverlay';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

import { Example } from '../Example';
import type { StoryRoutes } from '../storyRoutes';
import { useSamples } from '../useSamples';

export function Sheets() {
  // Typed with the story routes, so the compiler checks the name `Elsewhere`. That route accepts
  // undefined parameters, which is why it can be opened by name alone.
  const navigation = useNavigation<NavigationProp<StoryRoutes>>();
  const { t } = useTranslation();
  // The title serves twice in the first bottom sheet: as the placeholder of the field and as the
  // text of thirty rows. The rows are numbered from `index + 1`, so index 0 reads "1." and index
  // 29 reads "30.". With the long switch on, both uses get the long title.
  const { title, text } = useSamples();
  // The pop-up hands this one function to its backdrop press, its close event and its close
  // request, so these three ways out end in the same state change.
  const popup = useVisibilityToggle();
  const sheet = useVisibilityToggle();
  const darkSheet = useVisibilityToggle();
  // This toggle and the next two form a chain: the report option of the first sheet opens the
  // reasons, and a reason opens the report form. The states are separate, so opening the next
  // sheet here does not change the state of the one before it.
  const actions = useVisibilityToggle();
  const reasons = useVisibilityToggle();
  const report = useVisibilityToggle();
  // Gives the function a name that tells its use in the list of reasons, where it is called with
  // true. The report sheet itself still reads `report` for its visibility and its close handler.
  const { onToggleVisibility: openReport } = report;
  return (
    <>
      <Example title="Pop-up; going elsewhere closes it, and the button opens it again">
        <Button onPress={() => popup.onToggleVisibility()} title="Pop-up" />
        <FocusOverlay
          onBackdropPress={popup.onToggleVisibility}
          onClose={popup.onToggleVisibility}
          onRequestClose={popup.onToggleVisibility}
          overlayStyle={{ width: '85%', padding: 20, gap: 16 }}
          showOverlay={popup.isVisible}>
          <Text>{text}</Text>
          <Button onPress={() => navigation.navigate('Elsewhere')} title="Go elsewhere" />
        </FocusOverlay>
      </Example>
      <Example title="Bottom sheet">
        <Button onPress={() => sheet.onToggleVisibility()} title="Long list and a field" />
        <BottomSheet isVisible={sheet.isVisible} onClose={sheet.onToggleVisibility}>
          <View style={{ padding: 16 }}>
            <InputField placeholder={title} />
          </View>
          <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
            {Array.from({ length: 30 }, (_, index) => (
              <Text key={index}>
                {index + 1}. {title}
              </Text>
            ))}
          </ScrollView>
        </BottomSheet>
        <Button onPress={() => darkSheet.onToggleVisibility()} title="Dark" variant="outline" />
        <BottomSheet isDark isVisible={darkSheet.isVisible} onClose={darkSheet.onToggleVisibility}>
          <Text style={{ padding: 24, color: colors.white }}>{text}</Text>
        </BottomSheet>
      </Example>
      <Example title="Action sheets that open each other">
        <Button onPress={() => actions.onToggleVisibility()} title="Options" />
        <ActionSheet
          isVisible={actions.isVisible}
          onClose={actions.onToggleVisibility}
          options={[
            { label: t('general:GENERAL_SHARE'), onPress: () => {} },
            { label: t('general:GENERAL_SAVE'), onPress: () => {} },
            {
              label: t('general:GENERAL_REPORT'),
              isWarning: true,
              // Passes true instead of flipping, because the option asks for one certain state,
              // whatever the toggle held before.
              onPress: () => reasons.onToggleVisibility(true),
            },
          ]}
        />
        <ActionSheet
          isVisible={reasons.isVisible}
          onClose={reasons.onToggleVisibility}
          options={(['DUPLICATE', 'NON_HOMEMADE', 'FRAUD', 'OTHERS'] as const).map((reason) => ({
            label: t(`settings:REPORT_${reason}`),
            // Whichever of the four reasons is pressed, the same report form opens; the reason
            // only decides the label. For example, `FRAUD` is looked up as
            // `settings:REPORT_FRAUD`, so a new reason in the list also needs a translation under
            // that pattern.
            onPress: () => openReport(true),
          }))}
          title={t('settings:REPORT_TITLE')}
        />
        <ActionSheet
          isVisible={report.isVisible}
          onClose={report.onToggleVisibility}
          options={[{ label: t('general:GENERAL_SUBMIT'), isWarning: true, onPress: () => {} }]}>
          <View style={{ padding: 16 }}>
            <InputField
              autoFocus
              multiline
              placeholder={t('settings:REPORT_INPUT_PLACEHOLDER')}
              style={{ height: 100 }}
            />
          </View>
        </ActionSheet>
      </Example>
    </>
  );
}
