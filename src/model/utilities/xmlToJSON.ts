import { XMLParser } from 'fast-xml-parser';

interface XmlOptions {
  /** Elements so named always form a list, even when there is only one. */
  isArray: (tagName: string) => boolean;
}

/** The elements as nested records, their texts unconverted; null when the text is no complete XML document. */
export function xmlToJSON(xml: string, { isArray }: XmlOptions): unknown {
  const parser = new XMLParser({
    isArray: tagName => isArray(tagName),
    parseTagValue: false,
    // Also "&#234;": without this only the five of XML itself are read.
    htmlEntities: true,
    ignoreDeclaration: true,
    ignorePiTags: true,
  });
  try {
    return parser.parse(xml.trim(), true);
  } catch {
    return null;
  }
}
