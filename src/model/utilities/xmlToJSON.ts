import { XMLParser } from 'fast-xml-parser';

interface XmlOptions {
  /** Elements with this name always become a list, even if there is only one. */
  isArray: (tagName: string) => boolean;
}

/** Parses XML into nested records. All values remain texts. Null if the text is not a complete XML document. */
export function xmlToJSON(xml: string, { isArray }: XmlOptions): unknown {
  const parser = new XMLParser({
    isArray: tagName => isArray(tagName),
    parseTagValue: false,
    // Also decodes entities such as "&#234;", and not only the five of XML itself.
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
