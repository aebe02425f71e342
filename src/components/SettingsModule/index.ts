export { SettingsModule } from './SettingsModule';
