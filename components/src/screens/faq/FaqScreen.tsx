/*
 * Builds the FAQ page: a header picture, the questions that suit the customer under category
 * headings, and a customer service box. The shared question list is filtered by the customer flags
 * in the app store before it is grouped, so a category with no suitable question gets no heading.
 * Each group then takes its icon and title from the category tables and hands its questions to the
 * folding list.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from '@assets/pictures';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { FlexRow, useLayout } from '@components/kit/layout';
import { ScreenWithBlur } from '@components/kit/screens';
import { Paragraph, TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ContactCustomerServiceBox } from '@components/screens/app/ContactCustomerServiceBox';
import { Colors } from '@core/constants/Colors';
import { groupBy } from '@core/helpers/groupBy';
import { appStore } from '@core/stores/appStore';
import { faqCategoryIcons, faqTranslationkeys } from './faqCategories';
import { FaqList } from './FaqList';
import { type Faq, type FaqCategory, findFaqs } from './faqs';

/**
 * Reads the store at each call, not once at module load. The two conditions are independent: a
 * customer with both flags sees both groups, one with neither sees no questions. The 'Onboarding'
 * group matches neither condition, so it stays out of this page.
 */
const isForCustomer = ({ group }: Faq) =>
  (appStore.isConsultative && group === 'Digi eligible/Digi kons') ||
  (appStore.isDigiDiscretionary && group === 'Digi TV');

/** What customers of this kind ask most, and who answers everything else. */
export const FaqScreen = () => (
  <ScreenWithBlur>
    <Hero />
    <View style={styles.column}>
      {[...groupBy(findFaqs().filter(isForCustomer), ({ category }) => category)].map(([category, items]) => (
        <Category key={category} category={category as FaqCategory} items={items} />
      ))}
    </View>
    <FaqContactCustomerService />
  </ScreenWithBlur>
);

function Hero() {
  const { t } = useTranslation();
  // One layout flag picks the picture, the height and the text size together: 336 high with size
  // 46 on wider layouts, 200 with size 36 on small ones.
  const { isNonSmall } = useLayout();
  return (
    <BackgroundPicture
      source={isNonSmall ? pictures.faqHeaderWide : pictures.faqHeaderNarrow}
      style={[styles.hero, { height: isNonSmall ? 336 : 200 }]}
    >
      <TextBold
        accessibilityRole="header"
        color={Colors.white}
        size={isNonSmall ? 46 : 36}
        style={styles.centred}
      >
        {t('faq.faq')}
      </TextBold>
    </BackgroundPicture>
  );
}

/**
 * Looks up both tables by category without a fallback; their Record types guarantee an entry for
 * each FaqCategory.
 */
function Category({ category, items }: { category: FaqCategory; items: Faq[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.category}>
      <FlexRow style={styles.heading}>
        {faqCategoryIcons[category]}
        <TextBold accessibilityRole="header" size={18} style={styles.title}>
          {t(faqTranslationkeys[category])}
        </TextBold>
      </FlexRow>
      <FaqList items={items} />
    </View>
  );
}

/**
 * Stands outside the centred column, so the column's maximum width of 1000 does not apply to it.
 */
function FaqContactCustomerService() {
  const { t } = useTranslation();
  return (
    <View style={styles.contact}>
      <TextBold accessibilityRole="header" size={24} style={styles.contactTitle}>
        {t('faq.title')}
      </TextBold>
      <Paragraph>{t('faq.customer-service-helps')}</Paragraph>
      <Paragraph style={{ marginBottom: Spacing.S32 }}>{t('faq.customer-service-open-hours')}</Paragraph>
      <ContactCustomerServiceBox />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { width: '100%', alignItems: 'center', justifyContent: 'center', padding: Spacing.PADDING },
  centred: { textAlign: 'center' },
  column: { width: '100%', maxWidth: 1000, alignSelf: 'center', padding: Spacing.PADDING },
  category: { marginBottom: 60 },
  heading: { alignItems: 'center', columnGap: Spacing.S20, marginBottom: Spacing.S40 },
  title: { flexShrink: 1 },
  contact: { padding: Spacing.PADDING, backgroundColor: Colors.white },
  contactTitle: { marginVertical: Spacing.S24 },
});
