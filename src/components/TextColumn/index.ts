export { TextColumn } from './TextColumn';
