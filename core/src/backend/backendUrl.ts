import { getConfig } from '@core/config/config';
import { url } from '@core/http/url';

/** The address of a back-end path; every inserted value is percent-encoded. */
export const backendUrl = (parts: TemplateStringsArray, ...values: (string | number | boolean)[]) =>
  `${getConfig().apiUrl}${url(parts, ...values)}`;
