/*
 * Holds the Swedish questions and answers about the service, grouped by topic into nested objects,
 * with general headings and contact labels at the top level. A text is reached by group and then
 * key, so the same key may occur in several groups with different wording. Questions and answers
 * are tied together only by naming: a plain key with an -answer partner in some groups, a -q and
 * -a pair in others. Several facts, such as trading days and minimum amounts, are written out in
 * more than one answer and have no common source.
 */
import type * as finnish from '../fi/faq';

/**
 * The profit-calculation-a example must stay consistent if its numbers are edited: 1 euro falls 50
 * % to 0.50, 1 000 is added to make 1 000.50, and a 10 % rise gives 1 100.55. Against 1 001 paid
 * in, that is a gain of 99.55 euro, yet the percentage is 0.5 × 1.1 = 0.55, or -45 %. The backtick
 * answers keep their line breaks and any leading spaces as text, so indenting them would change
 * the output. The 1 000 euro threshold appears in three groups, and accountprice-answer has a
 * longer variant under onboardingfaq.
 */
export const faq: typeof finnish.faq = {
  faq: 'Vanliga frågor',
  title: 'Hittade du inte vad du letar efter?',
  'customer-service-helps':
    'Vår kundservice hjälper dig gärna om du behöver få svar på någon fråga. Vi betjänar dig per e-post och per telefon.',
  'customer-service-open-hours': 'Vår kundservice betjänar dig vardagar kl. 8–18.',
  'more-questions': 'Behöver du ännu få svar på någon fråga?',
  'title-invest-start': 'Börja placera',
  'title-contract-reports': 'Avtal och rapportering',
  'call-us': 'Ring oss',
  'mail-us': 'Skicka oss ett meddelande',
  portfolio: {
    payout: 'När betalas min inlösen?',
    'payout-answer':
      'Handeln sker normalt två gånger i veckan, på tisdagar och fredagar. Vi överför pengarna till ditt konto så snabbt som möjligt efter handeln, vanligtvis inom 2–3 bankdagar.',
    assingments: 'Var ser jag mina uppdrag?',
    'assingments-answer':
      'På startsidan ser du i vilket skede dina uppdrag är. Tidigare uppdrag hittar du på startsidan i förteckningen ”Senaste händelser”.',
    weights: 'Viktningarna i min portfölj överensstämmer inte med modellen. Vad är orsaken till detta?',
    'weights-answer':
      'Vår tjänst håller viktningarna i din portfölj så nära målet som möjligt. I portföljer under 5 000 euro kan viktningarna dock avvika från modellen, eftersom priset per andel är högt för en del placeringsprodukter. När du sparar månatligen köper vi produkter som saknas i din portfölj eller har för liten vikt. På så sätt förbättras portföljens diversifiering hela tiden.',
    'value-below': 'Vad händer om värdet på min portfölj sjunker till en nivå under 1 000 euro?',
    'value-below-answer':
      'Om värdet på din portfölj sjunker till en nivå under 1 000 euro fortsätter vi att förvalta portföljen som förut och säljer inte dina placeringar. Placering är en långsiktig verksamhet, och nedgångar på marknaden hör till.',
    updated: 'Hur ofta uppdateras värdet på portföljen?',
    'updated-answer': 'Portföljens värde uppdateras en gång per dygn, vanligtvis tidigt på morgonen.',
    'fund-subscription-shown': 'När syns min fondteckning i tjänsten?',
    'fund-subscription-shown-answer':
      'På startsidan ser du i vilket skede din teckning är. Dagen då teckningen genomförs beror på reglerna för respektive fond. Genomförda teckningar hittar du på startsidan i förteckningen ”Senaste händelser”. Öppna uppdrag för månadssparande ser du på sidan Mina uppgifter via knappen ”Månadssparande”.',
    'fund-payout': 'När betalas mina inlösta fondandelar?',
    'fund-payout-answer':
      'För varje fond ser du vilken dag inlösen genomförs innan du löser in andelar. Pengarna finns på ditt konto 1–2 bankdagar efter den dagen. Knappen för inlösen hittar du i menyn under ditt namn.',
  },
  customership: {
    'live-abroad': 'Jag bor inte i Finland. Kan jag ändå göra placeringar via er?',
    'live-abroad-answer':
      'Våra kunder ska i första hand vara skattskyldiga i Finland och ha finländska bankkoder. Tyvärr kan vi för tillfället inte betjäna kunder som i första hand är skattskyldiga i något annat land.',
    'for-child': 'Kan jag öppna en tjänst för mina barn?',
    'for-child-answer': 'Vår digitala tjänst riktar sig för tillfället endast till myndiga kunder.',
    'for-company': 'Kan jag öppna en tjänst för mitt företag?',
    'for-company-answer': 'Tyvärr är det inte möjligt för tillfället.',
    'specific-fund-a': `Du kan placera i våra enskilda fonder när du utöver en ETF-portfölj har en fondportfölj:

1) Bli först kund hos oss genom att svara på frågor som kartlägger dina mål, din ekonomiska situation och din risktolerans. Utifrån dina svar får du ett förslag till en ETF-portfölj som vi förvaltar digitalt genom diskretionär kapitalförvaltning. Din kundrelation inleds när du har bekräftat avtalet.
2) Öppna sedan en fondportfölj på sidan Mina uppgifter. I fråga om fondportföljen fattar du själv alla placeringsbeslut, och därför frågar vi innan den öppnas hur väl du känner till olika placeringsprodukter.
3) När du gör en placering väljer du fondportföljen som portfölj. Därefter kan du välja fond och bestämma om du vill göra en engångsplacering eller börja månadsspara.`,
  },
  investing: {
    'profit-calculation-q': 'Hur beräknas den avkastning som visas i tjänsten?',
    'profit-calculation-a': `Tilläggsplaceringar och inlösen av en del av portföljen påverkar inte den procentuella avkastningen. Den visar hur dina placeringar har utvecklats oberoende av när och hur mycket pengar du har överfört till din portfölj eller löst in från den.

Exempel: Du placerar 1 euro, och värdet på din portfölj sjunker med 50 % till 0,50 euro. Sedan placerar du ytterligare 1 000 €, och värdet på din portfölj stiger med 10 %. Värdet på din portfölj är nu 1 100,55 €, och du har placerat sammanlagt 1 001 €. Din avkastning i euro är alltså 99,55 €, men din procentuella avkastning är -45 %, eftersom värdet på din portfölj först sjönk med 50 % och sedan steg med 10 %.

Siffrorna avviker från varandra eftersom avkastningen i euro beror på hur mycket pengar det har funnits i portföljen under uppgångarna och nedgångarna. I den procentuella avkastningen påverkar varje uppgång och nedgång lika mycket oberoende av det placerade beloppet. Därför är det endast med hjälp av den procentuella avkastningen som man kan jämföra placeringar med varandra.`,
    'move-investments-q':
      'Kan jag överföra mina nuvarande placeringar till er utan att realiserad dem först?',
    'move-investments-a':
      'Nej, tyvärr är det inte möjligt. Vi tar endast emot pengar som vi placerar tillsammans med kunden enligt de principer som överenskommits.',
    'monthly-saving': 'Kan jag spara månatligen?',
    'monthly-saving-answer':
      'Ja, det kan du. Månadsbeloppet är inte bindande, och du kan ändra det eller sluta spara när som helst. Att månadsspara är ett förnuftigt sätt att utöka sin förmögenhet.',
    'portfolio-size-answer':
      'Vi bygger upp portföljer från och med 1 000 euro. Den nedre gränsen beror på ETF-fondernas pris per andel, eftersom ett mindre belopp inte kan diversifieras tillräckligt. För tilläggsplaceringar finns det ingen nedre gräns, så du kan utöka din portfölj med de belopp du vill.',
  },
  investingfaq: {
    accountprice: 'Kostar det att öppna ett konto eller ingå ett avtal?',
    'accountprice-answer':
      'Det är gratis att öppna ett konto och ingå ett avtal. Inlösen och tilläggsplaceringar kostar inte heller något. Vi tar ut arvoden endast för placeringar: ett förvaltningsarvode och placeringsprodukternas egna arvoden.',
  },
  onboardingfaq: {
    'accountprice-answer':
      'Det är gratis att öppna ett konto och ingå ett avtal. Inlösen och tilläggsplaceringar kostar inte heller något. Vi tar ut arvoden endast för placeringar: ett förvaltningsarvode och placeringsprodukternas egna arvoden. Närmare uppgifter hittar du på sidan med vår prislista.',
    'opening-account': 'Hur länge tar det att öppna ett konto?',
    'opening-account-answer':
      'Det tar i regel högst 10 minuter att öppna ett konto. Din kundrelation inleds genast när du har bekräftat avtalet. Handeln sker två gånger i veckan, på tisdagar och fredagar, så dina pengar placeras följande handelsdag.',
    'portfolio-size': 'Finns det en nedre gräns för portföljens storlek?',
    'portfolio-size-answer':
      'Ja. Vi bygger upp portföljer från och med 1 000 euro, eftersom ett mindre belopp inte kan diversifieras tillräckligt på grund av ETF-fondernas pris per andel. För tilläggsplaceringar finns det ingen nedre gräns, så du kan utöka din portfölj med de belopp du vill.',
    ending: 'Vad ska jag göra om jag vill sluta använda tjänsten?',
    'ending-answer':
      'Du kan lösa in dina ETF-andelar när som helst. Vi genomför uppdragen på marknaden normalt på tisdagar och fredagar. Din inlösen genomförs alltså följande handelsdag.',
    self: 'Varför kan jag inte göra det här själv?',
    'self-answer':
      'Du kan förstås bygga upp en portfölj själv, men det kräver mycket tid och engagemang. Dessutom kan handeln bli dyr när du köper och säljer produkter en i taget och själv håller portföljen i balans. Hos oss betalar du endast ett förvaltningsarvode för tjänsten.\n\nDet är svårare än det verkar att välja ETF-fonder. Innan man köper måste man ta reda på bland annat fondens struktur, storlek, likviditet, hemort och beskattning. Vi gör det här arbetet för dig.',
  },
  fundInvesting: {
    'monthly-investing-q': 'Kan jag spara månatligen i fonderna?',
    'monthly-investing-a':
      'Du kan spara månatligen från och med 20 euro i alla fonder som kan tecknas dagligen. Börja med att välja ”Investera” i den övre menyn eller på startsidan och välj sedan en fond. Därefter kan du välja om du vill göra en engångsplacering eller börja månadsspara. Månadssparandet är inte bindande, och placeringen genomförs endast om det finns tillräckligt med pengar på ditt konto på spardagen.',
    'minimum-invest-q': 'Vad är den minsta möjliga placeringen som kan göras i fonderna?',
    'minimum-invest-a':
      'I fråga om engångsplaceringar är minimiplaceringen 50 euro och för månatliga placeringar är den 20 euro.',
    'missing-fund-q': 'Varför finns inte den fond jag vill ha på listan?',
    'missing-fund-a':
      'Du kan välja bland alla öppna fonder som passar de svar som du har gett om din placerarprofil. Fonderna Kovra Forest och Kovra Infra kan inte tecknas på nätet.',
    'which-funds-q': 'Vilka fonder kan jag placera i?',
    'which-funds-a':
      'Du ser alla fonder som du kan placera i när du väljer ”Investera” i den övre menyn eller ”Placera i våra fonder” på startsidan.',
    'specific-fund-q': 'Hur kan jag placera i enskilda fonder (t.ex. Kovra Dividend)?',
    'specific-fund-a': `Du kan placera i enskilda fonder i vår webbtjänst på följande sätt:

1) Välj ”Investera” i den övre menyn eller på startsidan.
2) Svara på frågor som hjälper oss att ta reda på vilka fonder som passar dig.
3) Välj fond och bestäm om du vill göra en engångsplacering eller börja månadsspara.`,
  },
  impactfaq: {
    'what-is-impact': 'Vad är impact-investering?',
    'what-is-impact-answer':
      'Med impact-investering eftersträvar man en bra avkastning och främjar samtidigt aktivt lösningar på t.ex. klimatförändringar, fattigdom och ojämlikhet. På finska kallas det också vaikuttavuussijoittaminen.',
    difference: 'På vilket sätt skiljer sig impact-investeringar från ansvarsfulla investeringar?',
    'difference-answer':
      'Inom ansvarsfulla investeringar undviker man bolag vars verksamhet orsakar problem, medan man inom impact-investeringar placerar i bolag som erbjuder lösningar på problemen. Med impact-investeringar eftersträvar man alltså en bra avkastning och främjar samtidigt aktivt lösningar på t.ex. klimatförändringar, fattigdom och ojämlikhet.',
  },
};
