import type { WarningNotice } from '@core/backend/version/version';
import { appStore } from '@core/stores/appStore';
import { fiKey } from './translation';

/** The notice in the current language. */
export const noticeTexts = ({ header, headerSe, paragraph, paragraphSe }: WarningNotice) =>
  appStore.currentLanguage === fiKey ? { header, paragraph } : { header: headerSe, paragraph: paragraphSe };
