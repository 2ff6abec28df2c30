/**
 * Names the identity card routes: photo ID, camera, validity and summary.
 */
export const ROUTE_IDENTITY_CARD_PHOTO_ID = 'IdentityCardPhotoId';
export const ROUTE_IDENTITY_CARD_CAMERA = 'IdentityCardCamera';
export const ROUTE_IDENTITY_CARD_VALIDITY = 'IdentityCardValidity';
export const ROUTE_IDENTITY_CARD_SUMMARY = 'IdentityCardSummary';
