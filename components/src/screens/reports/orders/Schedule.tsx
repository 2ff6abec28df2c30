/*
 * Renders the fields that decide when reports go out. The delivery field determines which others
 * appear, and useWatch gets no control, so a FormProvider has to surround this component. The
 * weekly, monthly and yearly choices share the one field deliveryDay, each with its own list of
 * options.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { WarningContainer } from '@components/kit/borderContainers';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import { Paragraph, TextDefault } from '@components/kit/text';
import { FontFamily } from '@components/kit/tokens';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import {
  DELIVERY_OPTIONS_WITH_DELAY,
  REPORT_DELIVERY_LAST_DAY_OF_MONTH,
  REPORT_DELIVERY_MONTH_DAYS,
  REPORT_DELIVERY_MONTHS,
  REPORT_DELIVERY_OPTIONS,
  REPORT_DELIVERY_WEEKDAYS,
} from '@core/backend/reports/reportOrderOptions';
import { Dropdown } from './Dropdown';
import { withTexts } from './orderTexts';
import { SubtitleSectionNoPadding, SubtitleSectionWithInfo } from './SubtitleSection';

/**
 * A day of the year cannot be the last of its month: the rules accept 1 to 28 for
 * YearlySpecificDay, while the last day, 0 in the tests, passes only for Monthly.
 */
const numberedDays = REPORT_DELIVERY_MONTH_DAYS.filter(
  ({ value }) => value !== REPORT_DELIVERY_LAST_DAY_OF_MONTH,
);

/** How often the reports go out, and on which day. What a frequency hides keeps its value. */
export function Schedule() {
  const { t } = useTranslation();
  // Watching both fields renders the sections anew on each change. As deliveryDay is shared, a 15
  // left by Monthly is out of range for Weekly, which takes 1 to 7, and fails validation until a
  // weekday is picked.
  const [delivery, addDelay] = useWatch<ReportOrder, ['delivery', 'addDelay']>({
    name: ['delivery', 'addDelay'],
  });
  // The option tables hold translation keys; withTexts turns them into labels on each render, not
  // once when the module loads.
  return (
    <>
      <SubtitleSectionNoPadding>{t('reportOrder.send-frequence')}</SubtitleSectionNoPadding>
      <Paragraph style={styles.question}>{t('reportOrder.how-often-reports-send')}</Paragraph>
      <Dropdown name="delivery" options={withTexts(REPORT_DELIVERY_OPTIONS)} />
      {delivery === 'Weekly' && (
        <>
          <SubtitleSectionNoPadding>{t('reportOrder.weekday')}</SubtitleSectionNoPadding>
          <Dropdown name="deliveryDay" options={withTexts(REPORT_DELIVERY_WEEKDAYS)} />
        </>
      )}
      {delivery === 'Monthly' && (
        <>
          <SubtitleSectionWithInfo infoText="reportOrder.send-day-info">
            {t('reportOrder.send-day')}
          </SubtitleSectionWithInfo>
          <Dropdown name="deliveryDay" options={withTexts(REPORT_DELIVERY_MONTH_DAYS)} />
        </>
      )}
      {DELIVERY_OPTIONS_WITH_DELAY.includes(delivery) && <Delay isOn={addDelay} />}
      {delivery === 'YearlySpecificDay' && (
        <>
          <SubtitleSectionNoPadding>{t('form.month')}</SubtitleSectionNoPadding>
          <Dropdown name="deliveryMonth" options={withTexts(REPORT_DELIVERY_MONTHS)} />
          <SubtitleSectionNoPadding>{t('form.day')}</SubtitleSectionNoPadding>
          <Dropdown name="deliveryDay" options={withTexts(numberedDays)} />
        </>
      )}
    </>
  );
}

/**
 * The switch is bound to the form by its name, while isOn comes from the watch in Schedule on that
 * same field. The explanation therefore appears as soon as the switch is turned on.
 */
function Delay({ isOn }: { isOn: boolean }) {
  const { t } = useTranslation();
  return (
    <>
      <UiListItemSwitch
        name="addDelay"
        title={t('reportOrder.add-delay')}
        topDivider={false}
        textStyle={styles.bold}
        containerStyle={styles.transparent}
      />
      {isOn && (
        <WarningContainer>
          <TextDefault type="t2">{t('reportOrder.send-delay-text')}</TextDefault>
        </WarningContainer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginBottom: 0 },
  bold: { fontFamily: FontFamily.avenirNextBold },
  transparent: { backgroundColor: 'transparent' },
});
