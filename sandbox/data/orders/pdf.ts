/** A one-page document with a line of Latin text per entry. */
export function pdfOf(lines: string[]) {
  // Characters outside printable ASCII are dropped, and backslashes and brackets escaped so that
  // they can't upset the string's delimiters. The closing ' operator moves down a line, then shows
  // the text.
  const shown = lines.map(
    (line) => `(${line.replace(/[^ -~]/g, '').replace(/[\\()]/g, '\\$&')}) '`,
  );
  const content = `BT /F1 12 Tf 22 TL 56 790 Td\n${shown.join('\n')}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];

  let body = '%PDF-1.4\n';
  // Cross-reference entries must be exactly 20 bytes, hence the space before each line break.
  let offsets = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    // The offset is read before the object is appended, and a character count serves as bytes
    // because the text is all ASCII.
    offsets += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  return `${body}xref\n0 ${size}\n${offsets}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}
