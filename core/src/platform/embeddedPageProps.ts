export interface EmbeddedPageProps {
  /** A whole HTML document. */
  html: string;
  /** What relative addresses in it start from. */
  baseUrl: string;
  width: number;
  /** Until the page has told how tall it is. */
  initialHeight: number;
  backgroundColor: string;
  /** Gets the address of a link that asks for a new window. The page itself stays. */
  onOpenWindow: (address: string) => void;
}
