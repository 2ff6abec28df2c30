/*
 * Draws the large greeting at the top of the home screen, with the time since the last visit below
 * it. The name belongs to the signed-in customer and stays when another portfolio is viewed. The
 * visit is shown only while the customer's own portfolio is active.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Appear } from '@components/kit/entrances';
import { TextBold, TextDefault } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';
import type { GreetingId } from './greeting';
import { portfolioChange } from './portfolioChange';

/** Greets the signed-in person, whoever's portfolio is viewed. */
export const HeroBox = observer(function HeroBox({ dayTimeGreeting }: { dayTimeGreeting: GreetingId }) {
  const { t } = useTranslation();
  // Without a first name the greeting keeps its comma, as in "Moi,".
  const { customerFirstName, isBaseCustomerActive } = appStore;
  const greeting = t(`app.greeting.${dayTimeGreeting}`);
  // A new customer has none.
  const lastVisit = portfolioChange(t).date;
  return (
    <Appear style={styles.hero}>
      <TextBold accessibilityRole="header" size={FontSize.S32} style={styles.greeting}>
        {customerFirstName ? `${greeting}, ${customerFirstName}` : `${greeting},`}
      </TextBold>
      {isBaseCustomerActive && lastVisit && (
        <TextDefault>{t('app.lastvisit', { date: lastVisit })}</TextDefault>
      )}
    </Appear>
  );
});

/**
 * The top margin of 200 makes up for the margin of -200 that HomeContent gives the gradient around
 * this box. Change them together, or the greeting moves up or down.
 */
const styles = StyleSheet.create({
  hero: { marginTop: 200, height: 250, alignItems: 'center', justifyContent: 'center' },
  greeting: {
    textAlign: 'center',
    lineHeight: 40,
    paddingHorizontal: Spacing.S24,
    marginBottom: Spacing.S8,
  },
});
