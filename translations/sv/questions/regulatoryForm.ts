/*
 * Holds the Swedish questions and explanations for the details the law obliges the service to ask
 * of a new customer: main bank, origin of funds, trustee, political exposure, taxation and
 * activity abroad. It is plain data with one nested object, so a text is reached through
 * `onboardingRegulatoryForm` and then its key. The Finnish object dictates the shape through its
 * type, which catches a missing or misspelled key at compile time. The type says nothing about
 * order; that is left to translations.test.ts, which compares the key paths of both languages one
 * by one.
 */
import type * as finnish from '../../fi/questions/regulatoryForm';

/**
 * Some texts only make sense together. `pep-info-2` ends in a colon and introduces `pep-info-3`
 * and `pep-info-4`; the third ends with "och" and runs on into the fourth, so they must be shown
 * in that order and none can be dropped or reworded alone. The country of the exposed person has
 * two wordings, one under a key ending in `-app` and one under `-web`, and both must be kept up to
 * date. Key spelling is not uniform: it is `foreign-activity-info-1` but `foreign-activity-info2`,
 * so build no key from a pattern. Time limits, such as six months or three years, are written out
 * in the prose.
 */
export const regulatoryForm: typeof finnish.regulatoryForm = {
  onboardingRegulatoryForm: {
    title: 'Myndighetskrav',
    'law-requires-text': 'Enligt lag måste vi ännu be att få följande uppgifter',
    'is-main-bank-kovra': 'Har du din huvudsakliga bankrelation i Kovra?',
    'main-bank-info':
      'Med huvudsaklig bankrelation avses den bank via vilken största delen av dina finansiella transaktioner går. Vanligtvis är det den bank till vilken din lön eller dina förmåner betalas.',
    'account-purpose': 'Grund för kundrelation',
    'source-of-funds': 'Huvudsakligt ursprung för de medel som kommer in till/finns i Kovra Bank',
    'source-of-funds-description': 'Medlens ursprung',
    trustee: 'Intressebevakare',
    'has-trustee': 'Jag har en intressebevakare',
    'trustee-info':
      'En minderårig person har alltid en intressebevakare, vanligtvis sin vårdnadshavare. En myndig person kan få en intressebevakare om personen till exempel på grund av sjukdom inte själv kan sköta sina angelägenheter. Intressebevakningen kan begränsa förvaltningen av placeringar, och därför godkänns en person som har en intressebevakare inte automatiskt som kund.',
    pep: 'Politiskt inflytande',
    'is-pep':
      'Har du under det senaste året själv haft ett politiskt betydande offentligt uppdrag eller är du familjemedlem eller nära medarbetare till en person som haft ett sådant uppdrag?',
    'pep-info-1': 'Med familjemedlemmar avses personens föräldrar, make, barn och makens föräldrar.',
    'pep-info-2': 'Med medarbetare till en person i politiskt utsatt ställning avses:',
    'pep-info-3':
      'varje fysisk person som man vet är verklig förmånstagare i en sammanslutning eller juridisk konstruktion tillsammans med en person i politiskt utsatt ställning eller dennes familjemedlem eller som har någon annan nära affärsförbindelse med en sådan person, och',
    'pep-info-4':
      'varje fysisk person som är ensam verklig förmånstagare i en sammanslutning eller juridisk konstruktion som man vet har inrättats till förmån för en person i politiskt utsatt ställning eller dennes familjemedlem.',
    'pep-connection': 'Mina kontakter till en person i politiskt utsatt ställning',
    'pep-country-app': 'Stat, i vilken personen har en politiskt utsatt ställning',
    'pep-country-web': 'Den stat i vilken personen har en politiskt utsatt ställning',
    'pep-position': 'Politiskt utsatt ställning',
    'is-us-taxation': 'Är du skattskyldig i USA?',
    'is-us-taxation-info':
      'Ett kreditinstitut måste ta reda på om dess kund är en amerikansk person. Amerikanska personer är de som är bosatta i USA, amerikanska medborgare och personer med dubbelt medborgarskap, innehavare av permanent uppehållstillstånd eller Green Card samt bolag som är registrerade i USA.',
    'taxation-countries': 'Beskattningsländer',
    'foreign-tax': 'Utländskt beskattningsland',
    'foreign-tax-tin': 'Utländskt skatteregistreringsnummer (TIN)',
    'tax-tin-info':
      'Ett skatteregistreringsnummer (TIN) är ett nummer som en stat ger en skattskyldig person för beskattningen. Med hjälp av numret identifierar myndigheterna den skattskyldiga och kopplar uppgifterna till rätt person. I vissa stater finns det inget särskilt skatteregistreringsnummer, utan där används ett annat nummer, såsom personnummer eller socialförsäkringsnummer.',
    'tin-example':
      'Exempel på TIN-nummer: I Danmark används CPR-nummer, i Sverige personnummer, i Norge  födelsenummer eller D-nummer (tillfälligt ID-nummer).',
    'add-foreign-tax': 'Lägg till ett utländskt beskattningsland',
    'foreign-tax-info': 'Utländskt beskattningsland',
    'foreign-tax-info-text':
      'Den skatterättsliga hemvisten är i regel i den stat där personen huvudsakligen vistas och har sin egentliga bostad och sitt hem. En person som har flyttat till Finland är allmänt skattskyldig i Finland när vistelsen här varar längre än sex månader. En finsk medborgare som har flyttat utomlands anses i regel vara bosatt i Finland under flyttåret och de tre följande åren. Skatteförvaltningen i Finland avgör om en person är begränsat skattskyldig i Finland. Andra stater har egna regler för vem som anses ha skatterättslig hemvist där, så kontrollera vid behov saken hos skattemyndigheten i staten i fråga.',
    'foreign-activity': 'Verksamhet utomlands',
    'have-dual-citizenship': 'Jag har dubbelt medborgarskap',
    'foreign-activity-info-1':
      'Denna fråga ställer vi för att ta reda på om vi kan erbjuda dig våra produkter.',
    'foreign-activity-info2':
      'Vår tjänst är avsedd för personer som har hemvist i Finland. Om du har hemvist någon annanstans eller vistas utomlands en längre tid kan vi erbjuda dig tjänsten endast i begränsad omfattning.',
  },
};
