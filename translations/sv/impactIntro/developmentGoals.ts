/*
 * Holds the Swedish texts for the UN sustainable development goals, keyed by goal. The import is
 * type-only, so it vanishes at compile time: no Finnish text is loaded from here, and the Finnish
 * module serves just as the model for the object's shape. Nothing is computed; a reader picks a
 * key and gets one string whose line breaks separate its parts.
 */
import type * as finnish from '../../fi/impactIntro/developmentGoals';

/**
 * Each value has three parts divided by \n: the goal's name, its target, and a closing line that
 * repeats the goal number. YK13, for example, splits into 'Bekämpa klimatförändringarna', the
 * sentence on urgent action, and 'Mål 13 bland FN:s mål för hållbar utveckling'. Keep the number
 * in the key and in the last line equal when editing. The numbers have gaps (1, 3, 4, 5, then 7 to
 * 15), so code must not count through them as a continuous range.
 */
export const developmentGoals: typeof finnish.developmentGoals = {
  YK1: 'Ingen fattigdom\nAvskaffa fattigdom i alla dess former överallt.\nMål 1 bland FN:s mål för hållbar utveckling',
  YK3: 'God hälsa och välbefinnande\nSäkerställa hälsosamma liv och främja välbefinnande för alla i alla åldrar.\nMål 3 bland FN:s mål för hållbar utveckling',
  YK4: 'God utbildning för alla\nSäkerställa en inkluderande och likvärdig utbildning av god kvalitet och främja livslångt lärande för alla.\nMål 4 bland FN:s mål för hållbar utveckling ',
  YK5: 'Jämställdhet\nUppnå jämställdhet och alla kvinnors och flickors egenmakt.\nMål 5 bland FN:s mål för hållbar utveckling',
  YK7: 'Hållbar energi för alla\nSäkerställa tillgång till ekonomiskt överkomlig, tillförlitlig, hållbar och modern energi för alla.\nMål 7 bland FN:s mål för hållbar utveckling',
  YK8: 'Anständiga arbetsvillkor och ekonomisk tillväxt\nVerka för varaktig, inkluderande och hållbar ekonomisk tillväxt, full och produktiv sysselsättning med anständiga arbetsvillkor för alla.\nMål 8 bland FN:s mål för hållbar utveckling',
  YK9: 'Hållbar industri, innovationer och infrastruktur\nBygga motståndskraftig infrastruktur, verka för en inkluderande och hållbar industrialisering samt främja innovation.\nMål 9 bland FN:s mål för hållbar utveckling',
  YK10: 'Minskad ojämlikhet\nMinska ojämlikheten inom och mellan länder.\nMål 10 bland FN:s mål för hållbar utveckling',
  YK11: 'Hållbara städer och samhällen\nGöra städer och bosättningar inkluderande, säkra, motståndskraftiga och hållbara.\nMål 11 bland FN:s mål för hållbar utveckling',
  YK12: 'Hållbar konsumtion och produktion\nSäkerställa hållbara konsumtions- och produktionsmönster.\nMål 12 bland FN:s mål för hållbar utveckling',
  YK13: 'Bekämpa klimatförändringarna\nVidta omedelbara åtgärder för att bekämpa klimatförändringarna och deras konsekvenser.\nMål 13 bland FN:s mål för hållbar utveckling',
  YK14: 'Hav och marina resurser\nBevara och nyttja haven och de marina resurserna på ett hållbart sätt för en hållbar utveckling.\nMål 14 bland FN:s mål för hållbar utveckling  ',
  YK15: 'Ekosystem och biologisk mångfald\nSkydda, återställa och främja ett hållbart nyttjande av landbaserade ekosystem, hållbart bruka skogar, bekämpa ökenspridning, hejda och vrida tillbaka markförstöringen samt hejda förlusten av biologisk mångfald.\nMål 15 bland FN:s mål för hållbar utveckling   ',
};
