/** A browser would fetch them all over the network before it shows anything; it loads each when it is drawn. */
export const preloadPictures = async () => undefined;
