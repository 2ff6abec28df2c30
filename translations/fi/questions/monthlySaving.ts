/** The monthly savings in funds. */
export const monthlySaving = {
  'recurring-order-list-batch-total': 'Erät yhteensä',
  'recurring-order-list-savings-total': 'Säästöt yhteensä',
  'recurring-month-saving': 'Rahastokuukausisäästöni',
  'add-recurring-order': 'Lisää uusi kuukausisäästö',
  'recurring-order-finalize': 'Toteutuspäivämäärä',
  'cancel-assingment': 'Lopeta toimeksianto',
  'recurring-order-cancel-title': 'Oletko varma, että haluat lopettaa kuukausisäästö toimeksiannon?',
  'recurring-order-cancel-text':
    'Lopettamalla toimeksiannon et enää kerrytä rahastoon varoja ja rahastosi arvonkehitys muuttuu.',
  'verify-monthly-saving-cancel':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Lopeta kuukausisäästö syöttämällä koodi.',
  'cancel-month-saving': 'Lopeta kuukausisäästö',
};
