/** The UN's goals for sustainable development that the impact fund serves. */
export const developmentGoals = {
  YK1: 'Ei köyhyyttä\nPoistaa köyhyys sen kaikissa muodoissa kaikkialta.\nYK:n kestävän kehityksen tavoite nro. 1',
  YK3: 'Terveyttä ja hyvinvointia\nTaata terveellinen elämä ja hyvinvointi kaiken ikäisille.\nYK:n kestävän kehityksen tavoite nro. 3',
  YK4: 'Hyvä koulutus\nTaata kaikille avoin, tasa-arvoinen ja laadukas koulutus sekä elinikäiset oppimismahdollisuudet.\nYK:n kestävän kehityksen tavoite nro. 4',
  YK5: 'Sukupuolten tasa-arvo\nSaavuttaa sukupuolten välinen tasa-arvo sekä vahvistaa naisten ja tyttöjen oikeuksia ja mahdollisuuksia.\nYK:n kestävän kehityksen tavoite nro. 5',
  YK7: 'Edullista ja puhdasta energiaa\nVarmistaa edullinen, luotettava, kestävä ja uudenaikainen energia kaikille.\nYK:n kestävän kehityksen tavoite nro. 7',
  YK8: 'Ihmisarvoista työtä ja talouskasvua\nEdistää kaikkia koskevaa kestävää talouskasvua, täyttä ja tuottavaa työllisyyttä sekä säällisiä työpaikkoja.\nYK:n kestävän kehityksen tavoite nro. 8',
  YK9: 'Kestävää teollisuutta, innovaatioita ja infrastruktuureja\nRakentaa kestävää infrastruktuuria sekä edistää kestävää teollisuutta ja innovaatioita.\nYK:n kestävän kehityksen tavoite nro. 9',
  YK10: 'Eriarvoisuuden vähentäminen\nVähentää eriarvoisuutta maiden sisällä ja niiden välillä.\nYK:n kestävän kehityksen tavoite nro. 10',
  YK11: 'Kestävät kaupungit ja yhteisöt\nTaata turvalliset ja kestävät kaupungit sekä asuinyhdyskunnat.\nYK:n kestävän kehityksen tavoite nro. 11',
  YK12: 'Vastuullista kuluttamista\nVarmistaa kulutus- ja tuotantotapojen kestävyys.\nYK:n kestävän kehityksen tavoite nro. 12',
  YK13: 'Ilmastotekoja\nToimia kiireellisesti ilmastonmuutosta ja sen vaikutuksia vastaan.\nYK:n kestävän kehityksen tavoite nro. 13',
  YK14: 'Vedenalainen elämä\nSäilyttää meret ja merten tarjoamat luonnonvarat sekä edistää niiden kestävää käyttöä.\nYK:n kestävän kehityksen tavoite nro. 14',
  YK15: 'Maanpäällinen elämä\nSuojella maaekosysteemejä, palauttaa niitä ennalleen ja edistää niiden kestävää käyttöä, edistää metsien kestävää käyttöä, taistella aavikoitumista vastaan sekä pysäyttää maaperän köyhtyminen ja luonnon monimuotoisuuden häviäminen.\nYK:n kestävän kehityksen tavoite nro. 15',
};
