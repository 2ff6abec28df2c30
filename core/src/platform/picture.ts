import type { IdentityPhoto } from '@core/stores/appStore';

interface Taken {
  uri: string;
  width: number;
  height: number;
  base64?: string | null;
}

/** What a camera or library has given. Some put an address in front of the picture's text: "data:image/jpeg;base64,". */
export const toPicture = ({ uri, width, height, base64 }: Taken): IdentityPhoto => ({
  uri,
  width,
  height,
  base64: base64?.replace(/^data:[^,]*,/, ''),
});
