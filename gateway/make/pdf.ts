/**
 * Writes a one-page PDF by hand. The text is wrapped, coded as hex and set into a content stream,
 * which becomes one of seven numbered objects. Since all text is hex, the file is pure ASCII and
 * string lengths equal byte counts, on which `/Length` and the offsets rely.
 */
const longestLine = 38

/** Text as PDF fonts for Chinese read it. */
const coded = (text: string) => `<${Buffer.from(text, 'utf16le').swap16().toString('hex')}>`
/**
 * 80 characters become lines of 38, 38 and 4. The `u` flag keeps surrogate pairs whole, and an
 * empty line stays as a blank one.
 */
const wrapped = (text: string) => text.split('\n').flatMap(line => line.match(new RegExp(`.{1,${longestLine}}`, 'gu')) ?? [''])

/** One page with a title and a text, as PDF. The font is one that readers bring along. */
export function pdf(title: string, text: string): Buffer {
  const lines = wrapped(text).map(line => `${coded(line)} Tj T*`)
  const content = `BT /F1 18 Tf 70 760 Td ${coded(title)} Tj /F1 12 Tf 24 TL 0 -44 Td ${lines.join('\n')} ET`
  // The position sets the object number, and references such as `4 0 R` depend on it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UTF16-H /DescendantFonts [6 0 R] >>',
    `<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /DW 1000 /FontDescriptor 7 0 R
       /CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 4 >> >>`,
    `<< /Type /FontDescriptor /FontName /STSong-Light /Flags 6 /FontBBox [-25 -254 1000 880] /ItalicAngle 0 /Ascent 880
       /Descent -120 /CapHeight 880 /StemV 93 >>`,
  ]
  let file = '%PDF-1.4\n'
  // The offset is taken before the object is appended; each entry must be exactly 20 bytes long.
  const offsets = objects.map((object, n) => {
    const offset = file.length
    file += `${n + 1} 0 obj\n${object}\nendobj\n`
    return `${String(offset).padStart(10, '0')} 00000 n \n`
  })
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`
  // `file` does not yet hold the table, so its length is where the table starts.
  return Buffer.from(`${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`)
}
