/**
 * Finnish column headings, search labels and event names for report views, split over several
 * small exported tables. The tables are separate objects, so a key added to report is not found in
 * reports, despite the similar names. Two headings here carry a line break right after a hyphen,
 * which splits a long compound word across two lines; the hyphen has to stay with the break, or
 * the halves read as two words.
 */
export const report = {
  'load-events': 'Lataa tapahtumat',
  'search-by-security-name': 'Etsi arvopaperin nimen mukaan',
  'search-by-event-type': 'Etsi tapahtumatyypin mukaan',
  'capital-gain': 'Luovutusvoitot/-tappiot',
  profit: 'Kertyneet tuotot',
  'profit-total': 'Voitto yhteensä',
  'loss-total': 'Tappio yhteensä',
  'profit-loss': 'Voitto/tappio',
  'mid-price': 'Keskihinta (Hank./Luov.)',
  'withholding-tax': 'Ennakonpidätys',
  net: 'Netto',
  showing: 'Näytetään',
  'event-date': 'Tapahtumapäivä',
  term: 'Maksupäivä',
  event: 'Tapahtuma',
  pcs: 'Kpl',
  'acquisition-period': 'Hankinta-aika',
  'delivery-time': 'Luovutusaika',
  'purchase-value-price': 'Hankinta-arvo ja -hinta',
  'surrender-value-price': 'Luovutusarvo ja -hinta',
  'profit-acquisition-cost': 'Voiton-\nhankkimismeno',
  'acquisition-cost-assumption': 'Hankintameno-\nolettama',
  'interest-payment': 'Koronmaksu',
  'aftermarket-credit': 'Jälkimarkkinahyvitys',
  open: 'Avoin',
};

/**
 * Headings here name the columns of a transaction and the three groups of events: portfolio, cash
 * and open. 'pcs-price' is the price of one unit, as opposed to 'total-value' for the whole
 * transaction.
 */
export const reportTransaction = {
  'reason-code': 'Syykoodi',
  definition: 'Selite',
  'total-value': 'Kokonaisarvo',
  'pcs-price': 'A-hinta',
  reinforcements: 'Vahvistukset',
  'event-type': 'Tapahtumatyyppi',
  'portfolio-events': 'Salkkutapahtumat',
  'cash-events': 'Rahatapahtumat',
  'open-events': 'Avoimet tapahtumat',
};

export const selector = {
  'search-by-reason-code': 'Etsi syykoodin mukaan',
};

export const reports = {
  'new-report-order': 'Uusi raporttitilaus',
  coupon: 'Kuponki',
};

export const purchaselots = {
  'acquisition-date': 'Hankintapäivä',
};

export const transactionTypeName = {
  'insurance-fee': 'Vakuutuksen hoitopalkkio',
};
