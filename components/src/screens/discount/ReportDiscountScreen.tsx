/*
 * Shows a customer's own recommendation code, together with the steps a friend has to take and a
 * row that copies a link made from the code. The content loads the code for the customer id in the
 * app store and shows a spinner, an error with a retry, or the page. Copying has its own fallback,
 * so a clipboard failure still leaves the link readable on the screen.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { InfoContainer } from '@components/kit/borderContainers';
import { LabelValue } from '@components/kit/labelValues';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { NumberedSectionBox } from '@components/kit/numberedSections';
import { ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Paragraph, ParagraphBoldFirst, TextMedium, Title } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { getDiscountCodeUrl } from '@components/screens/portfolio/reportLinks';
import { getDiscountCode } from '@core/backend/discountCode/discountService';
import { Colors } from '@core/constants/Colors';
import { useReply } from '@core/loading/useReply';
import { showAlert } from '@core/platform/alert';
import { copyText } from '@core/platform/clipboard';
import { appStore } from '@core/stores/appStore';

/**
 * Turns a reply without a usable code into a rejection. The content then offers a retry, where a
 * plain undefined would leave it at the loading indicator.
 */
async function loadCode(customerId: number) {
  const { response } = await getDiscountCode(customerId);
  // An empty code counts as none, just like an absent response.
  if (!response?.code) throw new Error('The customer has no code to recommend the service with.');
  return response.code;
}

/** How to recommend the service, with the code that earns both sides a free month. */
export const ReportDiscountScreen = () => (
  <ScreenWithBlur>
    <PaddingHorizontal>
      <ReportDiscountContent />
    </PaddingHorizontal>
  </ScreenWithBlur>
);

/**
 * Being an observer, it renders again when the customer id in the store changes.
 */
const ReportDiscountContent = observer(function ReportDiscountContent() {
  const { t } = useTranslation();
  const { customerId } = appStore;
  // The id is both the first argument of the hook and the one the loader asks with, so the two
  // must stay the same customer.
  const { reply: code, error, retry } = useReply(customerId, () => loadCode(customerId));
  // The error is looked at before the missing code, since a first load that fails has no code
  // either and would otherwise look as if it were still running.
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!code) return <LoadingIndicator />;
  return (
    <>
      <Title>{t('reportFee.recommend-title')}</Title>
      <Paragraph>{t('reportFee.recommend-friend')}</Paragraph>
      <NumberedSectionBox
        count={1}
        title={t('reportFee.share-link')}
        paragraph={t('reportFee.share-link-text')}
        style={styles.section}
      />
      <NumberedSectionBox
        count={2}
        title={t('reportFee.friend-become-customer')}
        paragraph={t('reportFee.friend-become-customer-text')}
        style={styles.section}
      >
        <CopyLinkRow code={code} />
        <LabelValue
          label={t('reportFee.recommend-code')}
          value={code}
          containerStyle={[styles.row, styles.code]}
        />
      </NumberedSectionBox>
      <InfoContainer style={styles.section}>
        <ParagraphBoldFirst color={Colors.textSecondary}>
          {t('reportFee.who-to-recommend')}
        </ParagraphBoldFirst>
      </InfoContainer>
      <NumberedSectionBox
        count={3}
        title={t('reportFee.friend-first-invest')}
        paragraph={t('reportFee.friend-first-invest-text')}
        style={styles.section}
      />
    </>
  );
});

function CopyLinkRow({ code }: { code: string }) {
  const { t } = useTranslation();
  const copy = async () => {
    // Built outside the try block because the catch branch shows the same link in its alert.
    const link = getDiscountCodeUrl(code);
    try {
      await copyText(link);
      showAlert(t('reportFee.link-copied'));
    } catch {
      // Whoever cannot paste it can still write it down.
      showAlert(t('reportFee.copy-link'), link);
    }
  };
  return (
    <UiTouchable onPress={() => void copy()} style={[styles.row, { marginTop: Spacing.S24 }]}>
      <TextMedium color={Colors.primary}>{t('reportFee.copy-link')}</TextMedium>
    </UiTouchable>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: Spacing.S24 },
  // Under its label where that is long.
  code: { flexWrap: 'wrap' },
  row: { paddingVertical: Spacing.S16, ...SharedStyles.topBorder },
});
