import { type Inline, parseInlines, parseMarkdown } from './parseMarkdown';

test('a text is split into headings, paragraphs and list items', () => {
  const text =
    '**1. Who we are**\r\n\r\nWe fly.\r\nOften.\r\n\r\n- One\r\n- Two\r\n\r\n**By mail**: write to us.\r\n\r\n# Bags';
  expect(parseMarkdown(text).map(({ kind, text }) => [kind, text])).toEqual([
    ['heading', '1. Who we are'],
    ['paragraph', 'We fly.\nOften.'],
    ['listItem', 'One'],
    ['listItem', 'Two'],
    ['paragraph', '**By mail**: write to us.'],
    ['heading', 'Bags'],
  ]);
});

test.each([
  ['See [our site](https://a.example/b_c_d).', 'See <our site|https://a.example/b_c_d>.'],
  ['**By mail**: *now* or _later_', '{strong By mail}: {emphasis now} or {emphasis later}'],
  [
    '**See [the *new* rules](https://a.example)**',
    '{strong See <the {emphasis new} rules|https://a.example>}',
  ],
  ['one<br>two <br /> <b>three</b>', 'one[<br>]two [<br />] [<b>]three[</b>]'],
  ['2 * 3 * 4, snake_case_name, a < b', '2 * 3 * 4, snake_case_name, a < b'],
  ['Soon... (c)', 'Soon… ©'],
])('"%s" is parsed as "%s"', (text, pieces) => {
  expect(parseInlines(text).map(serialize).join('')).toBe(pieces);
});

function serialize(inline: Inline): string {
  if (inline.kind === 'text') return inline.text;
  if (inline.kind === 'html_inline') return `[${inline.tag}]`;
  const content = inline.content.map(serialize).join('');
  return inline.kind === 'link' ? `<${content}|${inline.address}>` : `{${inline.kind} ${content}}`;
}
