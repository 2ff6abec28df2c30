/*
 * Stacks the sections of the portfolio screen from net worth to positions. The portfolio itself
 * comes in as a prop, while the key figures, the filtered portfolio and the insurance choice are
 * read from reportStore. Most sections sit in a SectionBoundary of their own, and all of these
 * retry through the same onRefresh that the button at the end calls. NetWorth and InsuranceNotice
 * are separate observers, so store values that they alone read do not redraw the other sections.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconInfo } from '@components/icons/MainIcons';
import { SectionBoundary } from '@components/kit/boundaries';
import { BoxWithPadding } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';
import { KeyFiguresDropDownBox } from './KeyFiguresDropDownBox';
import { PortfolioActions } from './PortfolioActions';
import { PortfolioChartBox } from './chart/PortfolioChartBox';
import { PortfolioPie } from './PortfolioPie';
import { reportStore } from './store/reportStore';
import { AssetDetails } from './tables/AssetDetails';

interface PortfolioContentProps {
  /**
   * Must be present: the screen mounts this content only once a portfolio has come.
   */
  portfolio: Portfolio;
  /**
   * Serves the button and the retry of each section alike, so a retry in one section asks for
   * everything again.
   */
  onRefresh: () => void;
}

/** What the customer owns: its worth, its parts, its course, and every position. */
export const PortfolioContent = observer(function PortfolioContent({
  portfolio,
  onRefresh,
}: PortfolioContentProps) {
  const { t } = useTranslation();
  // Only the pie depends on hasPortfolio; the other sections are mounted without asking it.
  return (
    <PaddingHorizontal>
      <SectionBoundary data={[reportStore.portfolio, reportStore.combinedIndex]} onRetry={onRefresh}>
        <NetWorth portfolio={portfolio} />
      </SectionBoundary>
      {appStore.hasPortfolio && (
        <SectionBoundary onRetry={onRefresh}>
          <View style={styles.section}>
            <PortfolioPie portfolio={portfolio} />
          </View>
        </SectionBoundary>
      )}
      <SectionBoundary onRetry={onRefresh}>
        <PortfolioChartBox />
      </SectionBoundary>
      <InsuranceNotice />
      <PortfolioActions />
      <SectionBoundary onRetry={onRefresh}>
        <AssetDetails linkTitle portfolio={portfolio} />
      </SectionBoundary>
      <UiButton title={t('button.refresh')} onPress={onRefresh} containerStyle={styles.refresh} />
    </PaddingHorizontal>
  );
});

/** The reports come later than the portfolio; until then, and without them, its own value stands. */
const NetWorth = observer(function NetWorth({ portfolio }: { portfolio: Portfolio }) {
  // The fallback applies to null and undefined alone, so a filtered portfolio worth 0 shows 0.
  // With 80,000 in the filtered portfolio and 100,000 in the whole one, 80,000 is shown.
  return (
    <View style={styles.section}>
      <KeyFiguresDropDownBox
        keyFigures={reportStore.keyFigures}
        loading={reportStore.loadingCombinedIndex}
        marketValue={(reportStore.portfolioFiltered ?? portfolio).marketValue}
      />
    </View>
  );
});

const InsuranceNotice = observer(function InsuranceNotice() {
  const { t } = useTranslation();
  if (!reportStore.isInsuranceportfolioSelected) return null;
  return (
    <BoxWithPadding style={[styles.section, styles.notice]}>
      <IconInfo width={20} height={20} color={Colors.gray40} />
      <TextDefault type="t3" style={styles.noticeText}>
        {t('portfolio.insurance-disclaimer')}
      </TextDefault>
    </BoxWithPadding>
  );
});

/**
 * The flex of noticeText makes a long disclaimer wrap beside the icon; without it the text could
 * run out of the row.
 */
const styles = StyleSheet.create({
  section: { marginBottom: Spacing.S24 },
  notice: { flexDirection: 'row' },
  noticeText: { flex: 1, marginLeft: Spacing.S16 },
  refresh: { marginTop: Spacing.S40 },
});
