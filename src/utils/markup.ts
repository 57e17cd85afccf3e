const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', '\n': '<br>' }

/** Plain text as markup that shows it; also for an attribute in double quotes. */
export const asMarkup = (text: string) => text.replace(/[&<>"\n]/g, sign => signs[sign]!)
