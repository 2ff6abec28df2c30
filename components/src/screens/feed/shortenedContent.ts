/** The beginning of an HTML text without its tags, cut after a whole word. */
export function shortenedContent(text: string, length: number): string {
  const plain = text.replace(/<[^>]*>?/g, '');
  if (plain.length <= length) return plain;
  const wordEnd = plain.indexOf(' ', length);
  return `${plain.slice(0, wordEnd < 0 ? length : wordEnd)}...`;
}
