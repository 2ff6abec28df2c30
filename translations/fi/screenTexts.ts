/** The wording of whole screens, line by line. */
export const App = {
  ReportOrders:
    'Raporttitilaukset\nEi vielä raporttitilauksia. Voit tilata monipuolisia raporttipaketteja valitsemiisi sähköpostiosoitteisiin.',
  RecurringOrderList:
    'Rahastokuukausisäästöni\nErät yhteensä\n((value)) €/kk\nSäästöt yhteensä\n((value)) €\nRahastokuukausisäästöni\nLisää uusi kuukausisäästö\n',
  ProfileDiscount:
    'Syötä kampanjakoodi\nSyötä kampanjakoodi ja lunasta etusi.\nKampanjakoodi\nJatka\nKampanjakoodia ei ole olemassa',
};
