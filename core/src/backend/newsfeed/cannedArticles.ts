/*
 * Holds five sample articles that differ in type and in the content blocks they use. None has a
 * publishDate; the news helper in cannedFeed adds it when it places an article in the feed.
 */
import { cannedPicture } from './cannedPicture';
import type { NewsContentItem, NewsItem } from './feedItem';

/**
 * The text is put into the markup as it stands, so it may carry tags such as bold or a link, and a
 * literal < or & has to be written as an entity.
 */
const paragraph = (text: string): NewsContentItem => ({ text: `<p>${text}</p>` });

/**
 * Each argument becomes one cell. The separators belong to the cell texts: "Osakkeet 8,2 %" and ",
 * korot 3,1 %" read as one sentence when the cells are joined, and the second row of the table
 * continues it with a comma of its own.
 */
const row = (...cells: string[]) => ({ tableRow: cells.map((cellData) => ({ cellData })) });

/** Holds a block of every kind. */
const yearEndReview: Omit<NewsItem, 'publishDate'> = {
  id: 1,
  title: 'Vuosi päättyy vakaasti',
  type: 'article',
  author: 'Salkunhoitaja Helvi Aalto',
  contentItems: [
    paragraph(
      'Korkojen lasku on tasaantunut ja yritysten tulokset ovat pitäneet pintansa. <b>Pidämme osakkeiden painon ennallaan</b> ja lisäämme hieman yrityslainoja.',
    ),
    { image: cannedPicture },
    {
      subHeading: 'Mitä muutimme salkuissa',
      bulletedList: [
        'Lisäsimme eurooppalaisia yrityslainoja.',
        'Kevensimme suuria teknologiayhtiöitä, joiden arvostus on noussut nopeammin kuin tulokset.',
        'Pidimme käteisen osuuden pienenä.',
      ],
    },
    {
      subHeading: 'Kolme asiaa, joita seuraamme',
      numberedList: ['Keskuspankkien kokoukset', 'Yritysten tulosraportit', 'Energian hinta'],
    },
    paragraph(
      'Hajautettu salkku kestää yllätyksiä. Lue lisää <a href="https://kovra.example/hajautus">hajauttamisesta</a>.',
    ),
    {
      subHeading: 'Tuotto alkuvuodesta',
      table: [{ tableBody: [row('Osakkeet 8,2 %', ', korot 3,1 %'), row(', käteinen 1,9 %')] }],
    },
    { text: 'Koko markkinakatsaus', link: 'https://kovra.example/markkinakatsaus' },
  ],
};

/**
 * "satisfies" checks every article against NewsItem yet keeps the exact keys, so a misspelt
 * cannedArticles.windPower fails to compile. The two product articles are marked differently:
 * windPower by productName, digitalService by the isin of its security.
 */
export const cannedArticles = {
  yearEndReview,
  openingHours: {
    id: 2,
    title: 'Palvelemme myös pyhien välissä',
    type: 'service_article',
    contentItems: [paragraph('Asiakaspalvelu on auki arkisin kello 9–16.')],
  },
  windPower: {
    id: 3,
    title: 'Uusi tuulipuisto alkaa tuottaa sähköä keväällä',
    type: 'product_article',
    productName: 'TUULIVOIMA',
    contentItems: [
      paragraph('Rahaston kolmas tuulipuisto valmistuu aikataulussa.'),
      { image: cannedPicture },
    ],
  },
  digitalService: {
    id: 4,
    title: 'Näin hoidamme salkkuasi',
    type: 'product_article',
    security: { isin: 'DIGIDISCRETIONARY' },
    contentItems: [
      paragraph(
        'Tarkistamme salkkusi <b>joka viikko</b> ja käymme kauppaa, kun sen jakauma on karannut sijoitussuunnitelmastasi. Sinun ei tarvitse tehdä mitään.',
      ),
    ],
  },
  newTerms: {
    id: 5,
    title: 'Palvelun ehdot muuttuvat vuodenvaihteessa',
    type: 'other',
    contentItems: [paragraph('Uudet ehdot löytyvät profiilisi asiakirjoista.')],
  },
} satisfies Record<string, Omit<NewsItem, 'publishDate'>>;
