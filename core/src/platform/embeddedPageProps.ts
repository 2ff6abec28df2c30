export interface EmbeddedPageProps {
  /** A whole HTML document. */
  html: string;
  /** What a browser calls the frame to those who cannot see it. */
  title: string;
  /** What relative addresses in it start from. */
  baseUrl: string;
  width: number;
  /** Until the page has told how tall it is. */
  initialHeight: number;
  backgroundColor: string;
  /** Gets the address of each link that is followed. The page itself stays. */
  onOpenWindow: (address: string) => void;
}
