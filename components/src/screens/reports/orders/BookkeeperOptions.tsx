/*
 * Lets the customer choose the file format of the bookkeeper's package and, for a PDF alone,
 * whether the figures are split by portfolio. Both inputs write straight to the surrounding form
 * under "format" and "level", so this must be rendered inside a form provider.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { CheckListSingleForm } from '@components/kit/checkLists';
import { Spacing } from '@components/kit/tokens';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { REPORT_FILE_TYPES } from '@core/backend/reports/reportOrderOptions';
import { SubtitleSectionNoPadding } from './SubtitleSection';
import { UiListItemSwitchText } from './UiListItemSwitchText';

/** What the package for the bookkeeper leaves open. */
export function BookkeeperOptions() {
  const { t } = useTranslation();
  // Watched rather than read once: the switch below and the divider under the list have to follow
  // each change of the format.
  const format = useWatch<ReportOrder>({ name: 'format' });
  return (
    <>
      <SubtitleSectionNoPadding>{t('file-format')}</SubtitleSectionNoPadding>
      <Box style={{ paddingHorizontal: Spacing.PADDING }}>
        <CheckListSingleForm name="format" options={REPORT_FILE_TYPES} lastBottomDivider={format === 'Pdf'} />
        {format === 'Pdf' && (
          <UiListItemSwitchText
            name="level"
            title={t('reportOrder.by-portfolio')}
            yesValue="ByPortfolio"
            noValue="Aggregated"
            topDivider={false}
            containerStyle={{ paddingHorizontal: 0 }}
          />
        )}
      </Box>
    </>
  );
}
