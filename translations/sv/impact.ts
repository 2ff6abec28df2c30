/*
 * Supplies the Swedish texts for the impact view: carbon savings and their everyday comparisons,
 * the benefits of the impact portfolio, the switch to and from it, and its projects. Most entries
 * are flat strings, with project phases nested under projectState. Many values are fragments meant
 * to stand next to a number or another fragment, which is why they start in lowercase or lack a
 * full stop. Several texts come in pairs, one for a 20-year horizon and one for the investment
 * period, and the wording of a pair should be changed together.
 */
import type * as finnish from '../fi/impact';

/**
 * The {{value}} in info sits where a time phrase belongs, not a number: info-is-discretionary
 * completes it as "under de följande 20 åren", info-not-discretionary as "under hela
 * placeringstiden". In un-goal-number the same token is a number, so 7 gives "Mål 7 bland FN:s
 * mål". The trailing space in we-recommend separates it from whatever follows and must survive
 * trimming. Redemption four times a year is stated in both form-has-impact and
 * disable-content-text2, and finnish-yearly-carbon and compensation-co2 hold identical text, so
 * edits to one need repeating in the other.
 */
export const impact: typeof finnish.impact = {
  info: 'Talet ovan anger hur många ton koldioxid dina placeringar hittills har bidragit till att minska. Talet inom parentes är en uppskattning av hur många ton koldioxid dina placeringar kommer att bidra till att minska {{value}}.',
  'info-is-discretionary': 'under de följande 20 åren',
  'info-not-discretionary': 'under hela placeringstiden',
  'reduced-carbon': 'Klimatavtrycket har minskat',
  'social-effect': 'Social effekt',
  value: 'Värde',
  'impact-as-numbers': 'Din impact i siffror',
  'emission-reduction-after-20':
    'Hur ser din utsläppsminskning ut om 20 år, omvandlat till olika typer av statistik?',
  'emission-reduction-during':
    'Hur stor utsläppsminskning beräknas jag bidra till under min placeringsperiod, omvandlat till olika typer av statistik?',
  'estimate-reduction-20': 'Uppskattad utsläppsminskning om 20 år:',
  'estimate-reduction-during': 'Uppskattad utsläppsminskning under placeringsperioden:',
  'carbon-footprint': 'Klimatavtryck',
  'finnish-yearly-carbon': 'av en enskild finländares årliga klimatavtryck',
  travel: 'Resor',
  'flight-example': 'flygresor från Finland till Asien tur och retur',
  food: 'Mat',
  'food-example': 'bananens livscykel från trädet till munnen',
  car: 'Färdsätt',
  'car-example': 'kilometer med personbil',
  energy: 'Energi',
  'energy-example': 'en bastukväll med eluppvärmd bastu',
  'boat-example': 'en kryssning till Sverige, tur och retur',
  'how-to-improve-impact':
    'Räkna ut hur du med hjälp av en tilläggsplacering kan öka impact-effekten av din portfölj.',
  'open-calculator': 'Öppna räknaren',
  'new-car-example': 'kört med en ganska ny bil',
  'social-responsibility': 'Socialt ansvar',
  'social-example': 'mål för hållbar utveckling',
  'did-you-know':
    'Livsstilen har stor betydelse för hur stort en människas klimatavtryck är. En invånare i Finland har ett genomsnittligt klimatavtryck på 10 300 kg CO₂ per år.',
  'impact-investments': 'Impact-investeringar',
  'why-impact-modal':
    'Impact-investeringar har en positiv inverkan på miljön och samhället. På den här sidan ser du en sammanfattning av dina investeringars effekter.',
  'invest-impact': 'Gör en impact-investering',
  'change-portfolio-type': 'Byt portföljtyp',
  'account-manager-info': 'Låter det intressant? Din bankir berättar gärna mer om den nya fonden.',
  'customer-impact': 'Dina impact-investeringar',
  'icon-row-social-title2': 'FN:s projekt för hållbar utveckling',
  'impact-as-numbers-title': 'Impact-portföljen i siffror',
  'impact-as-numbers-difference': 'På vilket sätt skiljer sig Impact-portföljen från min nuvarande portfölj?',
  'impact-as-numbers-description':
    'Impact-portföljen består av Impact-fonden och kostnadseffektiva indexfonder. Impact-fonden placerar i projekt som är till nytta för miljön och samhället. Indexfonderna måste uppfylla stränga ansvarskriterier.',
  'benefit-economic': 'Ekonomisk nytta',
  'benefit-economic-content':
    'Impact-portföljen är brett diversifierad, och den har balanserats med hjälp av automatiska och intelligenta algoritmer. Du behöver inte avstå från en bra avkastning.',
  'benefit-responsible': 'Ett ansvarsfullt val',
  'benefit-responsible-content':
    'Undersökningar visar att ansvarsfulla företag på lång sikt har gett en bättre avkastning än vanliga placeringar.',
  'benefit-social-content':
    'Placeringarna främjar aktivt lösningar på de största problemen i världen, t.ex. klimatförändringar och ojämlikhet.',
  'impact-not-accepted':
    'Du kan inte välja en Impact-portfölj utan att godkänna att dina medel binds för en längre tid.',
  'form-summary': 'Sammanfattning',
  'form-has-impact': 'Observera att Impact-fondandelar kan lösas in fyra gånger per år.',
  'form-has-impact-accept':
    'Jag godkänner att en del av de medel som jag överfört till tjänsten kan vara bundna en längre tid.',
  'form-redemption': 'Inlösenvillkor',
  'compensation-co2': 'av en enskild finländares årliga klimatavtryck',
  'change-to-reduce-co2':
    'Genom att byta till Impact kan du minska de årliga koldioxidutsläppen med uppskattningsvis',
  corresponds: 'vilket motsvarar t.ex.',
  'disable-content-text1':
    'När du byter från Impact-portföljen till en vanlig ETF-portfölj säljer vi dina nuvarande innehav och ersätter dem med ETF-fonder på samma risknivå. Bytet kan ge upphov till en vinst eller förlust som beaktas i beskattningen.',
  'disable-content-text2':
    'ETF-affärerna görs genast. Impact-fondandelar kan lösas in fyra gånger per år, och den delen av bytet genomförs därför på följande inlösendag.',
  'previous-impacts': 'Tidigare impact-projekt',
  state: 'Fas',
  electricity: 'Producerad el',
  co2: 'Minskade CO₂-utsläpp',
  'estimate-emission-reduction': 'Uppskattad utsläppsminskning under placeringsperioden',
  'estimate-electricity-production': 'Uppskattad elproduktion under placeringsperioden',
  'investmentplan-text1':
    'Största delen av dina medel placeras i kostnadseffektiva indexfonder som endast placerar i ansvarsfulla företag.',
  'investmentplan-text2':
    'En andel som passar din risknivå placeras i impact-investeringar som bidrar till att lösa de viktigaste problemen som FN har identifierat.',
  'investment-proposal':
    'I fortsättningen strävar vi efter att placera dina medel enligt följande fördelning.',
  'default-impact-text':
    'Fonderna för förnybar energi placerar i projekt där el produceras med vind och sol.\n\nFram till slutet av 2018 hade fondernas projekt producerat ren el och minskat koldioxidutsläppen.\n\nKom med: du kan börja placera med 350 euro.',
  'we-recommend': 'Vi rekommenderar ',
  'toggle-done-impact-off':
    'Vi säljer placeringarna i din Impact-portfölj och placerar dina medel i en ETF-fond.',
  'toggle-done-impact-on':
    'Vi säljer placeringarna i din ETF-portfölj och placerar dina medel i en Impact-portfölj.',
  'toggle-done-title': 'Din portfölj har uppdaterats!',
  verification: 'Bekräftelse av ändring',
  'verification-description':
    'Du har fått en bekräftelsekod per sms till numret {{phone}}. Bekräfta ändringen genom att mata in koden.',
  'un-goals': 'FN:s mål för hållbar utveckling',
  'un-description':
    'FN har 17 mål för hållbar utveckling som bland annat går ut på att utrota fattigdomen och bromsa klimatförändringen. I förteckningen nedan ser du Impact-investeringarna och de mål som de främjar.',
  'social-responsible-description':
    'Genom dina Impact-investeringar medverkar du i projekt som främjar följande mål för hållbar utveckling:',
  'un-goal-number': 'Mål {{value}} bland FN:s mål för hållbar utveckling',
  projectState: {
    funding: 'Insamling av medel',
    building: 'Under konstruktion',
    producing: 'I produktion',
    sold: 'Såld',
  },
};
