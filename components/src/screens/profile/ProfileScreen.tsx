/*
 * Puts the profile page together from sections that decide for themselves what to show. The page
 * owns only the scroll position and the title, which it shares between the content and the
 * navigation header. CustomerSection, ContactSection, Helper and TestingSection can draw nothing,
 * so the number of cards varies from customer to customer.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated } from 'react-native';
import { SectionBoundary } from '@components/kit/boundaries';
import { NavTitle } from '@components/kit/headers';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenAnimatedTitle } from '@components/kit/screens';
import { AccountManagerSection } from '@components/screens/app/AccountManagerSection';
import { ContactCustomerServiceBox } from '@components/screens/app/ContactCustomerServiceBox';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { VersionNumber } from '@components/screens/app/VersionNumber';
import { appStore } from '@core/stores/appStore';
import { AuthenticationSection } from './AuthenticationSection';
import {
  AppInfoSection,
  ContactSection,
  ContractSection,
  CustomerSection,
  InvestmentSection,
  TestingSection,
} from './ProfileCards';

/** Where customers keep their affairs in order, and the only way to sign out. */
export function ProfileScreen({ navigation }: StackScreenProps) {
  const { t } = useTranslation();
  // Created by a function, so that one Animated.Value lasts as long as the page. The header and
  // the content must get this same object, or the title in the header would not follow the
  // scrolling.
  const [scrollY] = useState(() => new Animated.Value(0));
  const title = t('menu.information');

  // A layout effect runs before the screen is painted, so the header does not first appear with
  // another title. It runs again when the title changes, for instance with the language.
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <NavTitle scrollY={scrollY} title={title} /> });
  }, [navigation, scrollY, title]);

  return (
    <ScreenAnimatedTitle title={title} scrollY={scrollY}>
      <PaddingHorizontal>
        <SectionBoundary>
          <CustomerSection />
        </SectionBoundary>
        <SectionBoundary>
          <ContactSection />
        </SectionBoundary>
        <SectionBoundary>
          <Helper />
        </SectionBoundary>
        <SectionBoundary>
          <InvestmentSection />
        </SectionBoundary>
        <SectionBoundary>
          <ContractSection />
        </SectionBoundary>
        <AppInfoSection />
        <AuthenticationSection />
        <VersionNumber />
        <TestingSection />
      </PaddingHorizontal>
    </ScreenAnimatedTitle>
  );
}

/** The customer's own banker, or customer service. */
const Helper = observer(function Helper() {
  // The customer service box comes first: if both conditions hold, the account manager is not
  // shown. If neither does, the place stays empty.
  if (appStore.showContactCustomerServiceBox) return <ContactCustomerServiceBox />;
  return appStore.isPrivateCustomer ? <AccountManagerSection /> : null;
});
