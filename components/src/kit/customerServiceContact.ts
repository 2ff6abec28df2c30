/*
 * Takes the contact details from the settings once, at loading; "+358 40 1234567" also becomes
 * "040 1234567".
 */
import { settings } from '@core/settings';

export const CustomerServiceContact = {
  phoneNumber: settings.customerServicePhone,
  /** As it is written within Finland. */
  phoneNumberFormatted: settings.customerServicePhone.replace(/^\+358\s*/, '0'),
  email: settings.customerServiceEmail,
  messageUrl: settings.customerServiceMessageUrl,
} as const;
