/*
 * Holds the Swedish texts for making an investment, from choosing a portfolio through bank
 * transfer or online payment to confirmation by SMS code, along with starting and ending monthly
 * saving. Some texts contain slots in double braces, such as {{phone}}, which the code that shows
 * them has to fill; this object does no substitution. Slot names are part of the contract with
 * that code and must stay untranslated. A few entries speak of redemption instead, among them
 * 'withdraw-action', 'choose-portfolio' and 'choose-either-portfolio', so the object is not
 * limited to paying in.
 */
import type * as finnish from '../../fi/investing/payments';

/**
 * Slot values must fit the sentence around them. No space stands before {{empty}}, so a value has
 * to bring its own: ' är tom' with 'inlösen' gives 'Din portfölj är tom efter inlösen'.
 * {{paymentDay}} needs an ordinal, as '5:e' gives 'Den 5:e dagen i månaden', and {{amount}} must
 * include its currency. 'new-confirmation' is the wording for when no phone number is shown. The 1
 * 000 € minimum in 'invest-remark' is plain text, written twice: at 600 € the money is shown as
 * cash, and 400 € more reaches the limit, since exactly 1 000 € is enough.
 */
export const invest: typeof finnish.invest = {
  title: 'Tilläggsplacering välj portfölj',
  description:
    'Du har både en {{name}} som förvaltas automatiskt och en fondportfölj, i fråga om vilken du själv fattar alla placeringsbeslut.',
  'desc-choose': 'Välj i vilken portfölj du vill göra en placering.',
  'funds-title': 'De populäraste fonderna',
  'funds-similar': 'Andra placerare som har en liknande portfölj som du har placerat i följande fonder:',
  'funds-popular': 'Populär fond',
  'fund-investable': 'KAN TECKNAS',
  'previous-in-progress':
    'Din portfölj behandlas fortfarande. För tillfället kan du inte göra nya placeringar eller inlösen förrän behandlingen slutförts.',
  'bank-transaction': 'Kontoöverföring',
  'making-invest': 'Du håller på att göra en placering. Du kan göra kontoöverföringen med uppgifterna nedan.',
  'online-payment': 'Nätbetalning',
  'other-payment-types': 'Andra betalningssätt',
  'payment-done-text': 'Dina pengar placeras automatiskt när de kommer in på ditt placeringskonto.',
  'payment-done-title': 'Kontoöverföring slutförd',
  'monthly-invest-done-title': 'Ett månatligt sparbelopp har fastställts',
  'recurring-text': 'Jag har skapat en återkommande betalning',
  'monthly-payment-text':
    'Du håller på att göra en månatlig placering. Fortsätt enligt anvisningarna nedan och skapa en återkommande betalning i din egen nätbank.',
  'bank-transaction-payment-info': 'Betalningsuppgifter för kontoöverföring',
  'bank-transaction-payment-info-desc':
    'Betalningsuppgifter för kontoöverföringen. Ange i din nätbank en lämplig förfallodag för när pengarna ska överföras till ditt placeringskonto.',
  'online-payment-desc':
    'Logga in i din egen nätbank och skapa en återkommande betalning. Kom ihåg att återvända till tjänsten.',
  'online-payment-info':
    'Vänligen observera att det i vissa bankers mobilapplikationer inte går att skapa återkommande betalningar, utan detta måste göras i nätbanken.',
  'finalize-payment': 'Slutförande',
  'finalize-payment-desc':
    'När du har skapat den återkommande betalningen kan du gå vidare och kontrollera dina månadsbesparingar.',
  'monthly-invest-desc':
    'Visste du att det bästa sättet att placera sina pengar är att månadsspara? Mer än hälften av våra kunder utökar sin förmögenhet genom att månadsspara.',
  'sum-title': 'Belopp som ska placeras',
  'monthly-info':
    'Som månadssparare förbinder du dig inte till något. Du bestämmer själv när, hur och hur stora belopp du vill spara på ditt placeringskonto.',
  'confirm-transaction': 'Bekräfta uppdraget',
  'confirm-transaction-info':
    'För att se betalningsuppgifterna för kontoöverföringen måste du bekräfta det kommande uppdraget. Du har fått en bekräftelsekod per sms till numret {{phone}}.',
  'new-confirmation-number': 'En ny bekräftelsekod har skickats till numret {{phone}}.',
  'new-confirmation': 'En ny bekräftelsekod har skickats till ditt telefonnummer.',
  'send-new-code': 'Skicka en ny bekräftelsekod',
  'change-phone': 'Du kan byta telefonnummer med dina bankkoder på sidan Mina uppgifter.',
  'confirmation-sent-desc':
    'Du har fått en bekräftelsekod per sms till numret {{phone}}. Bekräfta uppdraget genom att mata in koden.',
  'one-time-or-monthly': 'Vill du göra en engångsplacering eller börja placera månatligen?',
  sum: 'Placeringsbelopp',
  'copy-virtual-barcode': 'Kopiera den virtuella streckkoden',
  'recipient-account-number': 'Mottagarens kontonummer',
  recipient: 'Mottagare',
  reference: 'Referensnummer',
  investment: 'Placering',
  'portfolio-after-one-time': 'Din portfölj{{empty}} efter {{action}}',
  'is-empty': 'är tom',
  'withdraw-action': 'inlösen',
  'investment-action': 'placeringen',
  'payment-target': 'Objekt',
  'only-payment-agreement': 'Genom nätbetalningen godkänner du fonduppdraget.',
  'after-transaction-done-info': 'Pengarna överförs till ditt konto efter att uppdraget har genomförts.',
  'assignment-received': 'Tack, uppdraget har mottagits!',
  'monthly-saving-started': 'Månadssparandet har inletts',
  'end-monthly-saving-plan-question': 'Är du säker på att du vill avsluta månadssparandet?',
  'monthly-saving-plan-ended': 'Månadssparandet har avslutats',
  'activate-monthly-saving-plan-again':
    'Om du vill kan du återaktivera månadssparandet på nytt i ett senare skede.',
  'payment-info':
    'Du håller på att göra en placering på {{amount}} i fonden {{fund}}. Skapa betalningen i nätbanken med uppgifterna nedan. Du kan ändra och kontrollera betalningsuppgifterna för kontoöverföringen under avtalen på sidan Mina uppgifter.',
  'monthly-payment-info':
    'Du håller på att göra en månatlig placering. Skapa en återkommande betalning i nätbanken med uppgifterna nedan. Pengarna debiteras ditt placeringskonto automatiskt den {{paymentDay}} dagen i månaden. Du kan ändra och kontrollera betalningsuppgifterna för kontoöverföringen under avtalen på sidan Mina uppgifter.',
  'monthly-payment-info-desc':
    'När du har skapat betalningen i din nätbank kommer du åt att granska dina månatliga betalningar via knappen nedan.',
  'debit-date': 'Debiteringsdag',
  'debit-date-question': 'Vilken dag i månaden vill du att fonduppdraget ska genomföras?',
  'monthly-saving-assignment': 'Uppdrag för månadssparande',
  'monthly-saving-stop-info':
    'Du kan sluta månadsspara när som helst, och det gör inget om en månatlig betalning ibland uteblir.',
  'assignment-info': 'Uppgifter om uppdraget',
  'invest-target': 'Placeringsobjekt',
  'monthly-saving-sum': 'Månatligt placeringsbelopp',
  'chosen-debit-date': 'Vald förfallodag',
  'months-day': 'Den {{paymentDay}} dagen i månaden',
  'monthly-saving-plan-assignment-ended': 'Uppdraget för månadssparande har avslutats.',
  'choose-portfolio': 'Välj den portfölj i vilken du vill göra inlösen',
  'choose-either-portfolio': 'Välj i vilkendera portfölj du vill göra inlösen',
  'fund-portfolio': 'Fondportfölj',
  'assignment-in-process': 'Uppdraget behandlas',
  'cant-create-assignment':
    'Du kan inte skapa ett nytt uppdrag förrän det föregående uppdraget har behandlats färdigt. Vänligen kontakta vår kundservice om du önskar göra ändringar.',
  'invest-asap': 'Vi placerar dina pengar så fort som möjligt.',
  'invest-in-3-days': 'Vi placerar dina pengar så fort som möjligt, normalt inom 1–3 bankdagar.',
  'invest-remark':
    'Vänligen observera att dina medel placeras enligt placeringsplanen först när det finns minst 1 000 € i din portfölj. Du kan också betala in mindre belopp, till exempel månatligen, men de visas som kontanter tills det finns 1 000 € i portföljen.',
};
