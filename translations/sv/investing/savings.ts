/*
 * Holds Swedish texts for the monthly savings plan and its projected value, plus the name of the
 * savings contract.
 */
import type * as finnish from '../../fi/investing/savings';

/**
 * The two projection texts name their slots differently: {{year}} in 'after-n-years' but {{years}}
 * in 'your-portfolio-value-n-years'. With 10 for both they read 'om 10 år' and 'Portföljens värde
 * om 10 år'. The 300 € average is part of the sentence, not a slot.
 */
export const savingsPlan: typeof finnish.savingsPlan = {
  'set-goal-start-saving': 'Sätt upp ett mål och börja månadsspara',
  'stop-monthly-saving': 'Avsluta ditt månadssparand',
  'your-portfolio-value-now': 'Portföljens värde nu',
  'saved-total': 'Besparingar totalt',
  'profit-total': 'Avkastning totalt',
  'portfolio-value-now': 'Portföljens värde nu',
  'monthly-saving-goal': 'Mål för månadssparande',
  'monthly-saving-info':
    'Med hjälp av ett mål för månadssparandet är det lätt att planera hur portföljens värde kunde utvecklas med tiden. Enligt undersökningar placerar finländarna i genomsnitt 300 € i månaden.',
  'last-invests': 'Dina senaste placeringar',
  now: 'Nu',
  'after-n-years': 'om {{year}} år',
  'your-portfolio-value-n-years': 'Portföljens värde om {{years}} år',
};

export const monthlySavingContract: string = 'Avtal om månadssparande';
