/*
 * Finds the picture of an asset class for one of three uses, and the picture of a fund. The
 * lookups by class go through picturesOf, which falls back to the stock pictures, so a caller gets
 * an image for an unknown or missing id too.
 */
import type { ImageSourcePropType } from 'react-native';
import { pictures } from '@assets/pictures';
import type { AssetClassId } from './assetClasses';

interface ClassPictures {
  picture: ImageSourcePropType;
  /** For headers and the boxes of the home screen. */
  wide: ImageSourcePropType;
  impact: ImageSourcePropType;
}

const stocks: ClassPictures = {
  picture: pictures.stocks,
  wide: pictures.stocksWide,
  impact: pictures.impactStocks,
};

const picturesOfClass: Readonly<Record<string, ClassPictures | undefined>> = {
  A: stocks,
  B: { picture: pictures.bonds, wide: pictures.bondsWide, impact: pictures.impactBonds },
  C: { picture: pictures.cash, wide: pictures.cashWide, impact: pictures.impactStocks },
  D: { picture: pictures.others, wide: pictures.othersWide, impact: pictures.impactStocks },
  E: { picture: pictures.lendingPlatform, wide: pictures.lendingPlatformWide, impact: pictures.impactStocks },
  I: { picture: pictures.impact, wide: pictures.impactWide, impact: pictures.impactAlternative },
} satisfies Record<AssetClassId, ClassPictures>;

const picturesOf = (id?: string) => picturesOfClass[id ?? ''] ?? stocks;

export const getAssetClassImageById = (id?: string) => picturesOf(id).picture;
export const getAssetClassWideImageById = (id?: string) => picturesOf(id).wide;
export const getAssetClassImpactImageById = (id?: string) => picturesOf(id).impact;

/** The fund's own picture, or that of its class. */
export const getFundImageSource = (fund: {
  /**
   * An empty string counts as no picture, and the class decides.
   */
  imageUrl?: string;
  assetClassId?: string;
}): ImageSourcePropType =>
  fund.imageUrl ? { uri: fund.imageUrl } : getAssetClassImageById(fund.assetClassId);
