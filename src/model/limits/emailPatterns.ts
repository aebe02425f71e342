/** Letters and signs outside ASCII, of any script. */
const WIDE = String.raw`\u00A0-\uD7FF\uF900-\uFDCF\uFDF0-\uFFEF`;
const LETTER = `[a-z${WIDE}]`;
const LETTER_OR_DIGIT = String.raw`[a-z\d${WIDE}]`;

const WORD = String.raw`[a-z\d!#$%&'*+\-/=?^_\x60{|}~${WIDE}]+`;
const SPACES = String.raw`(?:(?:[ \t]*\r\n)?[ \t]+)?`;
const QUOTABLE = String.raw`[\x01-\x08\x0b\x0c\x0e-\x1f\x21\x23-\x5b\x5d-\x7f${WIDE}]`;
const ESCAPED = String.raw`\\[\x01-\x09\x0b-\x7f${WIDE}]`;
const RECIPIENT = String.raw`(?:${WORD}(?:\.${WORD})*|"(?:${SPACES}(?:${QUOTABLE}|${ESCAPED}))*${SPACES}")`;

// The parts of a domain may contain dots themselves. If they were matched one by one, a long domain could be divided in so many
// ways that the app would freeze. So this only looks for one dot that can separate two parts.
const IN_DOMAIN = String.raw`[a-z\d\-._~${WIDE}]*`;
const DOMAIN = String.raw`(?=${IN_DOMAIN}${LETTER_OR_DIGIT}\.${LETTER})${LETTER_OR_DIGIT}${IN_DOMAIN}${LETTER}`;

const EMAIL = `${RECIPIENT}@${DOMAIN}`;
const LOYALTY_NUMBER = '[0-9]{3} ?[0-9]{3} ?[0-9]{4}';

export const EMAIL_REGEX = new RegExp(String.raw`^${EMAIL}\.?$`, 'i');

/** Members sign in with their e-mail address or their loyalty number. */
export const SIGNIN_REGEX = new RegExp(String.raw`^(?:${EMAIL}|${LOYALTY_NUMBER})\.?$`, 'i');
