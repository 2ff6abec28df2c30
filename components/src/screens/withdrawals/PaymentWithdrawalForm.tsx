/*
 * Collects an amount or the choice to sell everything, with a free-text reason, and keeps the
 * accepted values in the store. One form object is shared through FormProvider, so the switch, the
 * amount field and the liquidity warning follow the same values without props. Whether a fund is
 * being sold decides the texts and the market value that limits the amount. The caller supplies
 * the layout and the next step.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType, PropsWithChildren } from 'react';
import { FormProvider, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ButtonAbsolute } from '@components/kit/buttons';
import { UiTextInputForm, UiTextInputFormAutoFocus } from '@components/kit/forms';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { UiListItemSwitch } from '@components/kit/listSwitches';
import { Paragraph, TextDefault, Title } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { useSchemaForm } from '@components/kit/useSchemaForm';
import { Colors } from '@core/constants/Colors';
import { formatIban } from '@core/helpers/formatTexts';
import { appStore } from '@core/stores/appStore';
import { LiquidityWarning } from './LiquidityWarning';
import { isFundSale, keepWithdrawal, type WithdrawalFormValues } from './withdrawal';
import { getFundMarketValue, withdrawalSchema } from './withdrawalSchema';

/**
 * The amount stays text while it is typed. Both keepWithdrawal and the liquidity warning turn it
 * into a number with enteredAmount, which gives 0 for the empty string.
 */
const emptyForm: WithdrawalFormValues = { amount: '', sellEverything: false, whyToRedeem: '' };

interface PaymentWithdrawalFormProps {
  /** Around the fields, under the button. */
  container: ComponentType<PropsWithChildren>;
  /** Runs once the withdrawal is kept in the store. */
  onSubmit: () => void;
}

export const PaymentWithdrawalForm = observer(function PaymentWithdrawalForm({
  container: Container,
  onSubmit,
}: PaymentWithdrawalFormProps) {
  const { t } = useTranslation();
  const isFund = isFundSale();
  // The schema gets the market value of what is being sold, and the amount may reach nine tenths
  // of it: with 10 000 euros in the managed portfolio, 9 000 passes and 9 001 doesn't.
  const form = useSchemaForm<WithdrawalFormValues>({
    schema: withdrawalSchema(getFundMarketValue(isFund)),
    defaultValues: emptyForm,
  });
  // Runs only with values that passed the schema. The store has to be written before onSubmit,
  // because the verification step reads appStore.withdrawal once, as it opens.
  const submit = form.handleSubmit((values) => {
    keepWithdrawal(values);
    onSubmit();
  });
  // The button stands outside the container but within the provider, so a scrolling container
  // doesn't carry it along. Turning the switch on also empties the amount: a sum typed earlier
  // would otherwise be kept as newWithdrawal beside sellEverything.
  return (
    <FormProvider {...form}>
      <Container>
        <FlexRow style={styles.heading}>
          <Title style={{ flexShrink: 1 }}>{t('withdraw.withdraw-additional-info')}</Title>
          <InfoButton
            title="withdraw.withdraw-additional-info"
            text={isFund ? 'withdraw.fund-redeem-info' : 'withdraw.only-withdrawable-info'}
          />
        </FlexRow>
        <Paragraph>
          {t('withdraw.to-account', { account: formatIban(appStore.activeCustomer.bankAccountNumber) })}
        </Paragraph>
        <AmountField onSubmit={submit} />
        <UiListItemSwitch
          name="sellEverything"
          title={isFund ? t('withdraw.withdraw-all') : t('withdraw.all-from-app')}
          topDivider={false}
          onChangeText={(sellEverything) => sellEverything && form.setValue('amount', '')}
          containerStyle={styles.switch}
        />
        <LiquidityWarning />
        <UiTextInputForm
          name="whyToRedeem"
          aria-label={t('withdraw.why-withdraw')}
          placeholder={t('withdraw.why-withdraw')}
          placeholderTextColor={Colors.text}
          multiline
          numberOfLines={3}
          height={90}
          grayBackground
          hideCheckCircle
        />
      </Container>
      <ButtonAbsolute
        withoutGradient
        title={isFund ? t('button.continue') : t('button.continue-to-confirm')}
        onPress={submit}
      />
    </FormProvider>
  );
});

/**
 * Listens to the switch by name, so the parent needn't pass its value down. While everything is
 * sold the input is not mounted, and switching back brings an empty one, as the amount was
 * cleared.
 */
function AmountField({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation();
  if (useWatch({ name: 'sellEverything' })) {
    return (
      <View style={styles.everything}>
        <TextDefault color={Colors.textSecondary}>{t('withdraw.all-funds')}</TextDefault>
      </View>
    );
  }
  // Submitting from the keyboard takes the same path as the button, validation included.
  return (
    <UiTextInputFormAutoFocus
      name="amount"
      label={t('steps.sum')}
      type="digits"
      grayBackground
      returnKeyType="done"
      onSubmitEditing={onSubmit}
    />
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', justifyContent: 'space-between', columnGap: Spacing.S16 },
  everything: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: Spacing.S16,
    marginBottom: Spacing.S24,
    borderWidth: 1,
    borderRadius: BorderRadius.default,
    borderColor: Colors.gray20,
  },
  switch: { backgroundColor: 'transparent', marginBottom: Spacing.S16 },
});
