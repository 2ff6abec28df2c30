/** The identity document's data as typed in the form. */
export interface IdentityCardData {
  day: string;
  month: string;
  year: string;
  identityIssuer: string;
  identityNumber: string;
}
