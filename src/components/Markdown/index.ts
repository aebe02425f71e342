export { Markdown, markdownrenderRules, type MarkdownStyles } from './Markdown';
