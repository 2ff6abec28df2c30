import { observer } from 'mobx-react-lite';
import { AppGradient } from '@components/kit/boxes';
import { PaddingHorizontal, Spacer } from '@components/kit/layoutPieces';
import { Spacing } from '@components/kit/tokens';
import { FeedHome } from '@components/screens/feed/FeedHome';
import { PortfolioChartBox } from '@components/screens/portfolio/PortfolioChartBox';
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

export const HomeContent = observer(function HomeContent({ greeting }: { greeting: GreetingId }) {
  const { navigate } = useNavigation();
  return (
    <>
      {/* Reaches above the screen, so that pulling the content down shows no edge. */}
      <AppGradient style={{ marginTop: -200 }}>
        <HeroBox dayTimeGreeting={greeting} />
        <PaddingHorizontal style={{ marginTop: -32 }}>
          <PortfolioSection marketValue={appStore.portfolioMarketValue} />
          <HomeProgress style={{ marginBottom: Spacing.S24 }} />
        </PaddingHorizontal>
      </AppGradient>
      <PaddingHorizontal>
        <PortfolioChartBox />
        <Spacer />
        <ContractUpdateBox onPress={() => navigate(ROUTE_CONTRACT_START)} />
        <RecommendationsBox />
        <FeedHome />
        <HomeAssetDetails />
      </PaddingHorizontal>
    </>
  );
});
