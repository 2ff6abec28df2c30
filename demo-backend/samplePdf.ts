/*
 * Writes a small PDF by hand and sends it as a reply.
 */
import type { Context } from 'hono';

/** The smallest document that a viewer opens: one page with one line of plain letters. */
function samplePdf(text: string): string {
  // Brackets and backslashes would break the PDF string, so they are dropped. What remains is
  // ASCII, which makes the string lengths below equal to byte counts.
  const content = `BT /F1 24 Tf 72 720 Td (${text.replace(/[^\w .:-]/g, '')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let pdf = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Measured before the object is added: the first starts at 9, right after the header line.
    const offset = pdf.length;
    pdf += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  // The table is not yet part of pdf, so its length is where the table starts.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${pdf.length}\n%%EOF\n`;
  return pdf + table + trailer;
}

export const sendPdf = (context: Context, text: string) =>
  context.body(samplePdf(text), 200, { 'Content-Type': 'application/pdf' });
