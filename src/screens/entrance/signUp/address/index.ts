export { CreateQuiloraAddress } from './CreateQuiloraAddress';
