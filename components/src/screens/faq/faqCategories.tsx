/*
 * Gives each FAQ category its icon and its translated heading, in two tables with the same keys.
 */
import type { ReactElement } from 'react';
import {
  IconAccount,
  IconContract,
  IconFund,
  IconImpact,
  IconPortfolio,
  IconStart,
} from '@components/icons/FaqIcons';
import type { TextKey } from '@core/language/translation';
import type { FaqCategory } from './faqs';

/**
 * The Record type makes the compiler demand an entry when a category is added. The elements are
 * created once, when the module loads, and reused in each render.
 */
export const faqCategoryIcons: Readonly<Record<FaqCategory, ReactElement>> = {
  'Sijoittamisen aloittaminen': <IconStart />,
  'Salkkuun liittyviä kysymyksiä': <IconPortfolio />,
  Asiakkuus: <IconAccount />,
  'Sopimukset ja raportointi': <IconContract />,
  'Vurovir-sijoittaminen': <IconImpact />,
  'Sijoittaminen rahastoihin': <IconFund />,
  Sijoittaminen: <IconFund />,
};

/**
 * The Finnish keys only identify a category; what the customer reads comes from these translation
 * keys.
 */
export const faqTranslationkeys: Readonly<Record<FaqCategory, TextKey>> = {
  'Sijoittamisen aloittaminen': 'faq.title-invest-start',
  'Salkkuun liittyviä kysymyksiä': 'app.faq.portfoliofaq.portfoliofaqheader',
  Asiakkuus: 'app.faq.customershipfaq.customershipfaqheader',
  'Sopimukset ja raportointi': 'faq.title-contract-reports',
  'Vurovir-sijoittaminen': 'app.faq.impaktifaq.impaktifaqheader',
  'Sijoittaminen rahastoihin': 'app.faq.fundinvestingfaq.fundinvestingfaqheader',
  Sijoittaminen: 'app.faq.investingfaq.investingfaqheader',
};
