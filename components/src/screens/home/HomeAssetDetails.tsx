/*
 * Draws the portfolio section of the home screen: a heading with a link to the whole portfolio,
 * and the boxes of the asset classes below. Without a portfolio the section is left out, heading
 * included. The heading style is exported for use elsewhere.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Subtitle } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { ROUTE_PORTFOLIO } from '@core/constants/PortfolioRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { AssetDetails } from './AssetDetails';

/** What the portfolio is made of. */
export const HomeAssetDetails = observer(function HomeAssetDetails() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Stands after the hooks, which must run in the same order whether or not there is a portfolio.
  if (!appStore.hasPortfolio) return null;
  return (
    <View style={styles.section}>
      <FlexRow style={styles.heading}>
        <SubtitleHome style={styles.title}>{t('menu.portfolio')}</SubtitleHome>
        <UiTouchable accessibilityRole="link" onPress={() => navigate(ROUTE_PORTFOLIO)}>
          <TextDefault type="t2" color={Colors.textPrimary}>
            {`${t('portfolio.show-all')} ›`}
          </TextDefault>
        </UiTouchable>
      </FlexRow>
      <View style={styles.section}>
        <AssetDetails />
      </View>
    </View>
  );
});

interface SubtitleHomeProps {
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/**
 * The caller's style comes last and so wins. The title above uses this to set its bottom margin to
 * 0, as the row around it already keeps the distance.
 */
export const SubtitleHome = ({ style, children }: SubtitleHomeProps) => (
  <Subtitle style={[{ marginBottom: Spacing.S16 }, style]}>{children}</Subtitle>
);

/**
 * The section style is used both outside and inside. Margins do not collapse in React Native, so
 * the two bottom margins of S24 add up below the boxes.
 */
const styles = StyleSheet.create({
  section: { marginBottom: Spacing.S24 },
  heading: { alignItems: 'center', justifyContent: 'space-between', marginBottom: Spacing.S16 },
  title: { marginRight: Spacing.S16, marginBottom: 0 },
});
