import { customerData } from './questions/customerData';
import { finances } from './questions/finances';
import { goalsAndRisk } from './questions/goalsAndRisk';
import { moneyTransfers } from './questions/moneyTransfers';
import { monthlySaving } from './questions/monthlySaving';
import { notices } from './questions/notices';
import { productKnowledge } from './questions/productKnowledge';
import { proposal } from './questions/proposal';
import { questionnaireStart } from './questions/questionnaireStart';
import { regulatoryForm } from './questions/regulatoryForm';
import { regulatoryOptions } from './questions/regulatoryOptions';
import { sustainability } from './questions/sustainability';

/** The questionnaire and the screens around it. */
export const questions = {
  ...moneyTransfers,
  ...finances,
  ...goalsAndRisk,
  ...sustainability,
  ...notices,
  ...questionnaireStart,
  ...regulatoryForm,
  ...regulatoryOptions,
  ...productKnowledge,
  ...proposal,
  ...customerData,
  ...monthlySaving,
};

/** The switches and the password of the registration form. */
export const question = {
  credentials: {
    'new-password': 'Uusi salasana',
    accept: 'Hyväksyn Zorede rirorizazivpalveluiden',
    'terms-of-use': 'sopimusehdot',
    'accept-privacy': 'Hyväksyn ',
    'privacy-terms-of-use': 'tietosuojaselosteen',
    'consent-info':
      'Vakuutan yllä olevat tiedot oikeiksi. Jos tiedoissa on virheitä, ota yhteyttä asiakaspalveluun.',
    'accept-primary-report-channel':
      'Hyväksyn, että palvelun käyttöönoton myötä Kovra Rovevo toimii pääasiallisena raportointikanavana ja Kovra ei enää raportoi minulle muulla tavoin.',
  },
};
