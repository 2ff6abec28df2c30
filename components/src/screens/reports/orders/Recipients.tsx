/*
 * Edits the list of e-mail addresses in the order's form, with a button for adding rows and one
 * for removing each row but the first. The form owns the addresses, while this component decides
 * by index which input has the focus. An added row gets it a moment later through a timer.
 */
import { useEffect, useRef, useState } from 'react';
import { useFieldArray } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconCloseCircle } from '@components/icons/MainIcons';
import { AddRow } from '@components/kit/addRow';
import { keepsFocus } from '@components/kit/buttonPressable';
import { UiTextInputForm } from '@components/kit/forms';
import { FlexRow } from '@components/kit/layout';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { newReceiver } from './reportOrderNew';
import { SubtitleSectionNoPadding } from './SubtitleSection';

/**
 * Equals no index, so no row asks for the focus.
 */
const NONE = -1;
/** A new input has to stand in its place before it can take the focus. */
const FOCUS_DELAY_MS = 100;

/** Whom the reports go to, one address in each row. */
export function Recipients() {
  const { t } = useTranslation();
  // The generated id serves as the key of a row: after a removal in the middle the indexes shift,
  // but the remaining inputs stay with their own addresses.
  const { fields, append, remove } = useFieldArray<ReportOrder, 'receivers'>({ name: 'receivers' });
  // Starting at 0 gives the first address the focus when the step opens.
  const [focused, setFocused] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving within the delay must not set the state of a component that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const add = () => {
    // The form library would move the focus by itself; that is turned off, as the state here does
    // it.
    append(newReceiver(), { shouldFocus: false });
    // This length is from before the row was added, which makes it the index of the new one: with
    // two rows, 0 and 1, the new row is 2.
    timer.current = setTimeout(() => setFocused(fields.length), FOCUS_DELAY_MS);
  };

  return (
    <>
      <SubtitleSectionNoPadding>{t('reportOrder.recipients')}</SubtitleSectionNoPadding>
      <Paragraph>{t('reportOrder.send-reports-recipients')}</Paragraph>
      {fields.map(({ id }, index) => (
        <FlexRow key={id} style={styles.row}>
          <UiTextInputForm
            name={`receivers.${index}.email`}
            type="email"
            aria-label={t('reportOrder.recipient-email')}
            placeholder={t('reportOrder.recipient-email')}
            focus={index === focused}
            onBlur={() => setFocused(NONE)}
            containerStyle={styles.input}
          />
          {index > 0 && (
            <UiTouchable
              {...keepsFocus}
              accessibilityLabel={t('button.remove')}
              onPress={() => remove(index)}
              style={styles.remove}
            >
              <IconCloseCircle />
            </UiTouchable>
          )}
        </FlexRow>
      ))}
      <AddRow title={t('reportOrder.add-recipient')} onPress={add} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: Spacing.S8 },
  input: { flex: 1, marginBottom: Spacing.S16 },
  // As high as the input, whatever stands under that.
  remove: { height: 56, width: 40, alignItems: 'center', justifyContent: 'center' },
});
