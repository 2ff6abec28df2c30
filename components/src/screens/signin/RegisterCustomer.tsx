/*
 * Loads the basic data of the customer a login is made for and lists it as labelled rows. One
 * state value holds the whole course: loading, failed, or the customer. The request goes out on
 * mount and again when the token or the customer number changes.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { LoadingIndicator } from '@components/kit/statusViews';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { api } from '@core/backend/api';
import type { Customer } from '@core/backend/customer/customer';
import { handleErrors } from '@core/http/handleErrors';

interface Props {
  token: string;
  customerId: string;
}

/**
 * One union instead of separate flags, so loading and failed can't hold at once. Once both strings
 * are ruled out below, what is left is a Customer.
 */
type Load = Customer | 'loading' | 'failed';

/** Whom the login is for. The form works without it, so a failed load leaves it out. */
export function RegisterCustomer({ token, customerId }: Props) {
  const { t } = useTranslation();
  const [customer, setCustomer] = useState<Load>('loading');

  useEffect(() => {
    // The number comes as text and is read in base 10, '7' becoming 7. An empty text would become
    // NaN, but RegisterForm leaves this component out in that case.
    api()
      .customer.getCustomerBasicInfoWithToken(token, parseInt(customerId, 10))
      .then((info) => setCustomer(info.customer))
      .catch((error) => {
        handleErrors(error, 'getCustomerBasicInfoWithToken');
        setCustomer('failed');
      });
  }, [token, customerId]);

  if (customer === 'failed') return null;
  if (customer === 'loading') return <LoadingIndicator type="inline" style={styles.loading} />;
  // The labels also serve as keys, so no two rows may share one. The last row is found by its
  // index and gets the larger margin below.
  const rows = [
    [t('form.firstname'), customer.firstName],
    [t('form.lastname'), customer.lastName],
    [t('form.personal-id'), customer.identityNumber],
    [t('form.phone-number'), customer.phone],
  ];
  return (
    <>
      {rows.map(([label, value], index) => (
        <FlexRow key={label} style={[styles.row, index === rows.length - 1 && styles.last]}>
          <TextMedium>{label}</TextMedium>
          <TextMedium style={styles.value}>{value}</TextMedium>
        </FlexRow>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  // As high as the rows that take its place.
  loading: { height: 138, justifyContent: 'center' },
  // A value too long to stand beside its label comes below it.
  row: { flexWrap: 'wrap', columnGap: Spacing.S16, paddingHorizontal: 20, marginTop: 5 },
  value: { marginLeft: 'auto', textAlign: 'right' },
  last: { marginBottom: 30 },
});
