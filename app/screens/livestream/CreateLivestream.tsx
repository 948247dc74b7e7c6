/*
 * Draws the form for a new, scheduled, edited or ended livestream and decides whether it can be
 * submitted. The parent owns the values: edits to the title, cover, products and start all leave
 * through onChange as partial fields and come back as new props. What is kept here is passing
 * state, such as a running upload, sorting mode and the open time sheet. From the values and that
 * state a single reason for not submitting is worked out, which drives the submit bar and the
 * marking of a start that has passed.
 */
import { Suspense, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { Button } from '@/components/controls/Button';
import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { Switch } from '@/components/controls/Switch';
import { Text } from '@/components/controls/Text';
import { SortableRows } from '@/components/sorting/SortableRows';
import { DoneBar } from '@/components/submission/DoneBar';
import { SubmissionPage } from '@/components/submission/SubmissionPage';
import { SubmitBar } from '@/components/submission/SubmitBar';
import { useNow } from '@/hooks/useNow';
import { useVisibilityToggle } from '@/hooks/useVisibilityToggle';
import { useTranslation } from '@/i18n';
import type { LivestreamFormValues } from '@/models/forms';
import { colors, styling, textStyles } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';
import { describeStart, isAhead, startOf } from '@/utils/livestreamStart';

import { Content } from './Content';
import { isComplete, productEdits } from './productEdits';
import { ProductInputRow } from './ProductInputRow';
import { TimeSelector } from './TimeSelector';

interface CreateLivestreamProps {
  values: LivestreamFormValues;
  onChange: (fields: Partial<LivestreamFormValues>) => void; // the changed ones
  /**
   * Changes the titles, drops the check for a passed start, and shows a blank title as an error at
   * its field.
   */
  isEdit?: boolean;
  isReplay?: boolean; // an ended stream, of which only the texts can be changed
  isLoading: boolean; // nothing can be changed: it would be missing in what is being sent
  onSubmit: () => void;
  onBack: () => void;
}

/** The form for a livestream: title, cover, products and start. */
export function CreateLivestream({
  values,
  onChange,
  isEdit = false,
  isReplay = false,
  isLoading,
  onSubmit,
  onBack,
}: CreateLivestreamProps) {
  const { t } = useTranslation();
  const { title, products, start_date } = values;
  // Held as state and not in a ref, so that the form renders again once the scroll view exists and
  // SortableRows receives it.
  const [page, setPage] = useState<ScrollView | null>(null);
  // Set by the cover upload in Content. Submitting in the meantime would send the values without
  // the new cover.
  const [isUploading, setUploading] = useState(false);
  const sorting = useVisibilityToggle();
  // Derived, so sorting ends by itself when fewer than two products are left or while the form is
  // being sent. The toggle itself stays on, so sorting returns after a failed submit.
  const isSorting = sorting.isVisible && products.length > 1 && !isLoading;
  // An empty start_date means starting now and cannot be over. A chosen start can pass while the
  // form is open, hence useNow.
  const isOver = useNow(() => start_date !== '' && !isAhead(start_date)); // of an old draft, maybe

  // True for an empty list, as products are optional. It also blocks adding another row while one
  // is unfinished.
  const areComplete = products.every(isComplete);
  // Holds the text key of the first problem, or false when there is none, so the order is the
  // priority: a blank title together with an unfinished product reports the title. The start is
  // not checked while loading, as it may pass during the sending, nor in an edit, where the stream
  // may have begun long ago.
  const missing =
    (title.trim() === '' && 'livestream:LACKS_TITLE') ||
    (!areComplete && 'livestream:LACKS_PRODUCT') ||
    (!isEdit && !isLoading && isOver && 'livestream:START_IS_OVER') ||
    (isUploading && 'toast:TOAST_UPLOADING');
  // An edit is saved whatever its start. For a new stream, a start_date makes the button schedule
  // it, and an empty one leaves the text for going live.
  const submitTitle = isEdit
    ? 'general:GENERAL_SAVE'
    : start_date
      ? 'livestream:SCHEDULE_LIVE_STREAM'
      : 'livestream:LIVESTREAM_FORM_BUTTON';

  // Each edit builds on the products of this render and hands the whole new list to onChange. Rows
  // are addressed and keyed by index here, because a key made of name and link would change with
  // every letter typed and remount the input. While sorting, the rows cannot be edited, so there
  // name and link can serve as the key.
  const edit = productEdits(products, (changed) => onChange({ products: changed }));
  return (
    <SubmissionPage
      footer={
        <SubmitBar
          disabled={missing !== false}
          isLoading={isLoading}
          missing={missing}
          onPress={onSubmit}
          testID={missing || isLoading ? 'ls_form_continue_btn_disabled' : 'ls_form_continue_btn'}
          title={t(submitTitle)}
        />
      }
      onBack={onBack}
      scroller={setPage}
      title={t(isEdit ? 'livestream:EDIT_LIVE_STREAM' : 'livestream:LIVE_STREAM')}>
      <View style={styles.form} testID="ls_form">
        <Content
          disabled={isLoading}
          errorTitle={isEdit && title.trim() === '' ? 'Title is required' : undefined}
          isReplay={isReplay}
          isSorting={isSorting}
          onChange={onChange}
          onToggleSorting={sorting.onToggleVisibility}
          onUploading={setUploading}
          values={values}
        />
        <View style={styles.products}>
          {isSorting ? (
            <Suspense
              fallback={products.map((product, index) => (
                <ProductInputRow control={<></>} index={index} item={product} key={index} />
              ))}>
              <SortableRows
                items={products}
                keyOf={({ name, link }) => `${name} ${link}`}
                onSort={(sorted) => onChange({ products: sorted })}
                page={page}
                renderRow={(product, { index, handle }) => (
                  <ProductInputRow control={handle} index={index} item={product} />
                )}
              />
            </Suspense>
          ) : (
            products.map((product, index) => (
              <ProductInputRow
                disabled={isLoading}
                index={index}
                item={product}
                key={index}
                onChange={(fields) => edit.change(index, fields)}
                onDelete={() => edit.remove(index)}
              />
            ))
          )}
        </View>
        <Button
          disabled={!areComplete || isLoading}
          onPress={edit.add}
          testID="ls_add_product_btn"
          title={`+ ${t('livestream:LIVE_ADD_PRODUCT')} (${t('general:GENERAL_OPTIONAL').toLowerCase()})`}
          variant="soft"
        />
        <Schedule
          disabled={isReplay || isLoading}
          isWrong={missing === 'livestream:START_IS_OVER'}
          onChange={(start) => onChange({ start_date: start?.toISOString() ?? '' })}
          value={startOf(start_date)}
        />
      </View>
      <DoneBar />
    </SubmissionPage>
  );
}

interface ScheduleProps {
  /**
   * Undefined means that the stream starts now, which shows as the switch being off.
   */
  value: Date | undefined;
  /**
   * The form stores the chosen time as an ISO string, and undefined as an empty string.
   */
  onChange: (start: Date | undefined) => void;
  /**
   * True for a replay, whose start lies in the past, and while the form is being sent.
   */
  disabled: boolean;
  /**
   * Set only when the passed start is the reason shown in the submit bar. With a blank title, that
   * comes first and the start stays unmarked.
   */
  isWrong: boolean;
}

/** Now, or a day and time to come. */
function Schedule({ value, onChange, disabled, isWrong }: ScheduleProps) {
  const { t } = useTranslation();
  // The open sheet counts as "on" for the switch, which would otherwise jump back before a time is
  // chosen. Closing the sheet without a choice leaves the value undefined, so the switch turns off
  // again.
  const sheet = useVisibilityToggle();
  // An empty description falls back to the placeholder text.
  const start = useNow(() => describeStart(value));
  // Shared by the switch and the edit button. It merely opens the sheet: the value changes when
  // TimeSelector calls onChange. Switching off needs no sheet and clears the value directly.
  const choose = () => sheet.onToggleVisibility(true);
  const title = t('livestream:SCHEDULE_TITLE');
  return (
    <View style={styles.schedule}>
      <View style={styles.line}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Switch
          disabled={disabled}
          isOn={value !== undefined || sheet.isVisible}
          label={title}
          onPress={(isOn) => (isOn ? choose() : onChange(undefined))}
          testID="ls_schedule_switch"
        />
      </View>
      <View style={styles.line}>
        <Icon color={colors.gray_11} name="schedule" set="material" size={20} />
        <Text
          style={[styles.start, value && styles.set, isWrong && uiTheme.input.error]}
          testID="ls_schedule">
          {start || t('livestream:SCHEDULE_PLACEHOLDER')}
        </Text>
        {value && (
          <IconButton
            color={colors.red_4}
            disabled={disabled}
            edge="right"
            icon={{ set: 'material', name: 'edit' }}
            label={t('livestream:SCHEDULE_PLACEHOLDER')}
            onPress={choose}
            size={20}
            testID="ls_schedule_edit_btn"
          />
        )}
      </View>
      <TimeSelector
        isVisible={sheet.isVisible}
        onChange={onChange}
        onClose={() => sheet.onToggleVisibility(false)}
        value={value}
      />
    </View>
  );
}

/**
 * For the start text, the order in the style array matters: set follows start and turns a chosen
 * time black, and the error style comes last, so it overrides both.
 */
const styles = StyleSheet.create({
  form: { gap: styling.gap, paddingHorizontal: styling.margin },
  products: { marginTop: -styling.gap }, // each row has its own space
  schedule: { marginTop: styling.gap },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styling.gap,
    minHeight: styling.touch,
  },
  title: { ...textStyles.title, flex: 1 },
  start: { ...textStyles.reading, flex: 1, color: colors.gray_11 },
  set: { color: colors.black },
});
