/*
 * Contains the Swedish texts for listing, adding and ending monthly fund savings. All keys are
 * flat, so after merging they stand directly among the other question texts and need names that
 * remain unique there.
 */
import type * as finnish from '../../fi/questions/monthlySaving';

/**
 * The {{phone}} placeholder must survive any rewording, as it tells the customer where the code
 * was sent.
 */
export const monthlySaving: typeof finnish.monthlySaving = {
  'recurring-order-list-batch-total': 'Betalningar sammanlagt',
  'recurring-order-list-savings-total': 'Besparingar sammanlagt',
  'recurring-month-saving': 'Mina månatliga fondsparbelopp',
  'add-recurring-order': 'Lägg till ett nytt månatligt sparbelopp',
  'recurring-order-finalize': 'Datum för genomförande',
  'cancel-assingment': 'Avsluta uppdraget',
  'recurring-order-cancel-title': 'Är du säker på att du vill avsluta uppdraget för månadssparande?',
  'recurring-order-cancel-text':
    'Om du avslutar uppdraget innebär det att inga medel längre betalas in till din fond och att värdeutvecklingen för fonden förändras.',
  'verify-monthly-saving-cancel':
    'Du har fått en bekräftelsekod per sms till numret {{phone}}. Avsluta månadssparandet genom att mata in koden.',
  'cancel-month-saving': 'Avsluta månadssparandet',
};
