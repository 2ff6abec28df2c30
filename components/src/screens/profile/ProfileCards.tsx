/*
 * Builds the cards of the profile page from lists of rows. Each section reads the store or the
 * configuration, decides with rowIf which rows this customer gets, and hands them to
 * CardWithLinks, which draws them and handles presses. Sections that read appStore are observers,
 * so rows come and go as the store changes. Some sections draw no card at all when their condition
 * fails.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { OpenLink } from '@components/kit/links';
import { Spacing } from '@components/kit/tokens';
import { getConfig } from '@core/config/config';
import {
  ROUTE_APP_INFO,
  ROUTE_APP_OPINION,
  ROUTE_CONTRACTS,
  ROUTE_REPORT_ARCHIVE,
  ROUTE_REPORT_ORDERS,
} from '@core/constants/AppRoutes';
import { ROUTE_CONTRACT_START, ROUTE_CONTRACT_START_OPEN_CONSULTATIVE } from '@core/constants/ContractRoutes';
import { ROUTE_IDENTITY_CARD_PHOTO_ID } from '@core/constants/IdentityCardRoutes';
import {
  ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER,
  ROUTE_PROFILE_CHANGE_AUTHORIZATION,
  ROUTE_PROFILE_CHANGE_PHONE,
  ROUTE_PROFILE_CHANGE_USERNAME,
  ROUTE_PROFILE_INVESTMENT_PROPOSAL,
  ROUTE_PROFILE_STYLE_GUIDE,
  ROUTE_PROFILE_TESTING,
} from '@core/constants/ProfileRoutes';
import { ROUTE_REPORT_TRANSACTION } from '@core/constants/ReportRoutes';
import { KycUrl } from '@core/constants/siteAddresses';
import { isWeb } from '@core/platform/platformFlags';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { addressOrUnknown } from './knownTexts';
import { type CardLinkItem, CardWithLinks } from './CardWithLinks';

/** A row that only some customers have. */
const rowIf = (isShown: boolean, item: CardLinkItem): CardLinkItem[] => (isShown ? [item] : []);

/** Whom the app shows, for persons who may act for others. */
export const CustomerSection = observer(function CustomerSection() {
  // Hooks must run in the same order at every render, so this call stands before the early return.
  const { t } = useTranslation();
  if (!appStore.customerHasAuthorizations()) return null;
  // Compared as text, so an id of 7 matches "7". If no authorization matches, the row falls back
  // to the general prompt for changing the customer.
  const viewed = appStore.customer.customerAuthorizations.find(
    ({ id }) => String(id) === String(appStore.customerId),
  );
  return (
    <CardWithLinks
      title={t('app.faq.customershipfaq.customershipfaqheader')}
      items={[
        { title: viewed?.name ?? t('profile.change-customer'), link: ROUTE_PROFILE_CHANGE_AUTHORIZATION },
      ]}
    />
  );
});

export const ContactSection = observer(function ContactSection() {
  const { t } = useTranslation();
  // Contact details appear only while the base customer is active, not while someone else's
  // affairs are shown.
  if (!appStore.isBaseCustomerActive) return null;
  const { email, phone, address } = appStore.customer;
  // A missing email or phone leaves its row out, while the address row is always there. That row
  // has no link, so it gets no chevron, and the overlaid undefined removes the press handler that
  // CardWithLinks would otherwise give it.
  return (
    <CardWithLinks
      title={t('profile.contactSection.title')}
      items={[
        ...rowIf(!!email, { title: email, link: ROUTE_PROFILE_CHANGE_USERNAME }),
        ...rowIf(!!phone, { title: phone, link: ROUTE_PROFILE_CHANGE_PHONE }),
        { title: addressOrUnknown(address, t), props: { onPress: undefined } },
      ]}
    />
  );
});

/**
 * The report archive has no condition, so this card has at least one row. The conditions of the
 * other rows are independent: a customer may get none of them or all three.
 */
export const InvestmentSection = observer(function InvestmentSection() {
  const { t } = useTranslation();
  return (
    <CardWithLinks
      title={t('profile.investmentSection.investing')}
      items={[
        ...rowIf(appStore.activeCustomer.isDiscretionary, {
          title: t('profile.investmentSection.invest-plan'),
          link: ROUTE_PROFILE_INVESTMENT_PROPOSAL,
        }),
        ...rowIf(appStore.showOpenConsultative, {
          title: t('profile.investmentSection.create-invest-portfolio'),
          link: ROUTE_CONTRACT_START_OPEN_CONSULTATIVE,
        }),
        ...rowIf(!appStore.IsReportOrdersForbidden(), {
          title: t('menu.report-orders'),
          link: ROUTE_REPORT_ORDERS,
        }),
        { title: t('menu.report-archive'), link: ROUTE_REPORT_ARCHIVE },
      ]}
    />
  );
});

/** The identity card's steps ask these how to go on. */
function startIdentityUpdate() {
  // CardWithLinks calls onPress before it navigates, so both values are in place when the first
  // step of the identity card opens.
  appStore.investmentMode = 'default';
  questionStore.questionMode = 'contract';
}

export const ContractSection = observer(function ContractSection() {
  const { t } = useTranslation();
  // Changing the identity card or the account number takes both: the base customer is active, and
  // that customer is a person.
  const isOwnPerson = appStore.isBaseCustomerActive && appStore.isPerson;
  // Digital customers go through the contract steps in the app, others to a web address. The
  // second form has no link, so only onPress runs, and the row still gets its chevron because a
  // handler counts as well. Either one is shown only when showContractUpdate holds.
  const updateRow: CardLinkItem = appStore.isDigiCustomer
    ? { title: t('profile.contractSection.update-contract'), link: ROUTE_CONTRACT_START }
    : { title: t('profile.contractSection.update-kyc'), onPress: () => OpenLink(KycUrl) };
  // For a customer who is not an own person and has no contract to update, only the last row
  // remains.
  return (
    <CardWithLinks
      title={t('reportBox.contracts')}
      items={[
        ...rowIf(appStore.showContractUpdate, updateRow),
        ...rowIf(isOwnPerson, {
          title: t('profile.contractSection.update-id'),
          onPress: startIdentityUpdate,
          link: ROUTE_IDENTITY_CARD_PHOTO_ID,
        }),
        ...rowIf(isOwnPerson, {
          title: t('profile.contractSection.update-bankno'),
          link: ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER,
        }),
        { title: t('reportBox.contracts'), link: ROUTE_CONTRACTS },
      ]}
    />
  );
});

/**
 * Needs no observer, since it depends on the platform and the language but on nothing in the
 * store.
 */
export function AppInfoSection() {
  const { t } = useTranslation();
  return (
    <CardWithLinks
      title={t('profile.appInfoSection.documents')}
      items={[
        { title: t('profile.appInfoSection.announcements'), link: ROUTE_APP_INFO },
        ...rowIf(isWeb, { title: t('profile.appInfoSection.opinions'), link: ROUTE_APP_OPINION }),
      ]}
    />
  );
}

/** For those who test the app. */
export function TestingSection() {
  // Outside test mode nothing is drawn, not even the margin above the card.
  if (!getConfig().testMode) return null;
  // The titles are fixed texts without translation keys. A browser gets two rows and a phone
  // three, as the last one is left out on the web.
  return (
    <View style={{ marginTop: Spacing.S56 }}>
      <CardWithLinks
        title="Testaus"
        items={[
          { title: 'Tapahtumat', link: ROUTE_REPORT_TRANSACTION },
          { title: 'Style guide', link: ROUTE_PROFILE_STYLE_GUIDE },
          ...rowIf(!isWeb, { title: 'Testaus', link: ROUTE_PROFILE_TESTING }),
        ]}
      />
    </View>
  );
}
