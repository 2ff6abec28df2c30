/*
 * Presents a contract for reading, together with links to the price list, the investment services
 * information and the terms. ContractContent is the bare content, which a screen can place where
 * it likes, while ContractToSign wraps it in a container with a button that hands control back
 * through onSign. What is shown depends on the customer and the language in appStore, and the
 * contract's address comes from the caller.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { ButtonAbsolute, UiButton } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { OpenLink, UiLink } from '@components/kit/links';
import { QuestionContainer } from '@components/kit/questionContainer';
import { Paragraph, Title } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { investmentServicesUrl, priceListUrl, publicDocumentUrl } from '@core/publicDocuments';
import { appStore } from '@core/stores/appStore';

interface ContractContentProps {
  /** The address of the contract to review. */
  url: string;
  /** Customers of the advisory service know the prices already, unless they are to see them again. */
  showPrices?: boolean;
}

/** What a customer can read before signing: the contract itself and the documents that it refers to. */
export const ContractContent = observer(function ContractContent({ url, showPrices }: ContractContentProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Read while an observer renders, so a change of customer or language in the store draws the
  // links anew.
  const { customerMaybe, isConsultativeOrOpening, currentLanguage } = appStore;
  // The price list is left out only for a known customer who is consultative or opening and for
  // whom showPrices is not set. Without a customer the first test already decides for showing it.
  const withPrices = !customerMaybe || !isConsultativeOrOpening || showPrices;

  return (
    <View style={{ marginBottom: Spacing.S64 }}>
      <Title>{t('steps.confirmation')}</Title>
      <Paragraph>{t('questions.accountCreation.confirm-text')}</Paragraph>
      <BoxWithPadding
        type={isSmall ? undefined : 'plain'}
        backgroundColor={isSmall ? undefined : 'background'}
        title={t('questions.accountCreation.contract-details')}
      >
        <UiButton
          type="secondary"
          title={t('app.ImpactToggleContract.checkcontractbuttton')}
          onPress={() => OpenLink(url)}
          containerStyle={[styles.review, !isSmall && { maxWidth: 300 }]}
        />
        <View style={isSmall && SharedStyles.topBorder}>
          {withPrices && (
            <LinkRow text={t('app.ImpactToggleContract.Impaktipricelink')} url={priceListUrl()} />
          )}
          <LinkRow
            text={t('app.ImpactToggleContract.Impaktiinvestmentinformationlink')}
            url={investmentServicesUrl(currentLanguage)}
          />
          <LinkRow
            last
            text={t('app.ImpactToggleContract.impaktitermslink')}
            url={publicDocumentUrl('terms', currentLanguage)}
          />
        </View>
      </BoxWithPadding>
    </View>
  );
});

interface ContractToSignProps {
  url: string;
  /** Leads to the signature. */
  onSign: () => void;
}

/** A contract that has just been drawn up, as a step of its own. */
export function ContractToSign({ url, onSign }: ContractToSignProps) {
  // No showPrices is passed on below, so a consultative customer gets two links here, and others
  // get three.
  const { t } = useTranslation();
  return (
    <>
      <QuestionContainer withNextButton>
        <ContractContent url={url} />
      </QuestionContainer>
      <ButtonAbsolute title={t('app.ImpactToggleContract.confirmbuttton')} onPress={onSign} />
    </>
  );
}

/**
 * Set on the final row of a list, which then ends without a border.
 */
interface LinkRowProps {
  text: string;
  url: string;
  last?: boolean;
}

/**
 * A row has 18 of padding above and below and a border under it. The last one drops both the lower
 * padding and the border, as the box around it closes the list.
 */
const LinkRow = ({ text, url, last }: LinkRowProps) => (
  <View style={[styles.link, last ? { paddingBottom: 0 } : SharedStyles.bottomBorder]}>
    <UiLink text={text} url={url} />
  </View>
);

const styles = StyleSheet.create({
  review: { marginVertical: Spacing.S24 },
  link: { paddingVertical: 18 },
});
