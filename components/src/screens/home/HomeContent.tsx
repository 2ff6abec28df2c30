/*
 * Lays out the home screen of a customer with a portfolio, from the greeting and figures on a
 * gradient down to the asset classes. Sections that may fail sit in boundaries of their own, so
 * that an error in one leaves the others standing. Those that show portfolio figures offer a retry
 * that refreshes the portfolio.
 */
import { observer } from 'mobx-react-lite';
import { SectionBoundary } from '@components/kit/boundaries';
import { AppGradient } from '@components/kit/boxes';
import { PaddingHorizontal, Spacer } from '@components/kit/layoutPieces';
import { Spacing } from '@components/kit/tokens';
import { FeedHome } from '@components/screens/feed/FeedHome';
import { PortfolioChartBox } from '@components/screens/portfolio/chart/PortfolioChartBox';
import { ROUTE_CONTRACT_START } from '@core/constants/ContractRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { ContractUpdateBox } from './ContractUpdateBox';
import type { GreetingId } from './greeting';
import { HeroBox } from './HeroBox';
import { HomeAssetDetails } from './HomeAssetDetails';
import { HomeProgress } from './HomeProgress';
import { PortfolioSection } from './PortfolioSection';
import { RecommendationsBox } from './RecommendationsBox';

/**
 * Nobody waits for the refresh: the sections observe the store and follow when it changes.
 */
const reload = () => void appStore.refreshPortfolio();

/**
 * The gradient starts 200 above the content and the hero has a top margin of 200, so the hero
 * itself starts at 0. It is 250 high, and the margin of -32 after it lets the figures begin at
 * 218, over its lower edge.
 */
export const HomeContent = observer(function HomeContent({ greeting }: { greeting: GreetingId }) {
  const { navigate } = useNavigation();
  return (
    <>
      {/* Reaches above the screen, so that pulling the content down shows no edge. */}
      <AppGradient style={{ marginTop: -200 }}>
        <HeroBox dayTimeGreeting={greeting} />
        <PaddingHorizontal style={{ marginTop: -32 }}>
          <SectionBoundary onRetry={reload}>
            <PortfolioSection marketValue={appStore.portfolioMarketValue} />
          </SectionBoundary>
          <SectionBoundary onRetry={reload}>
            <HomeProgress style={{ marginBottom: Spacing.S24 }} />
          </SectionBoundary>
        </PaddingHorizontal>
      </AppGradient>
      <PaddingHorizontal>
        <SectionBoundary onRetry={reload}>
          <PortfolioChartBox />
        </SectionBoundary>
        <Spacer />
        <ContractUpdateBox onPress={() => navigate(ROUTE_CONTRACT_START)} />
        <RecommendationsBox />
        <SectionBoundary>
          <FeedHome />
        </SectionBoundary>
        <SectionBoundary onRetry={reload}>
          <HomeAssetDetails />
        </SectionBoundary>
      </PaddingHorizontal>
    </>
  );
});
