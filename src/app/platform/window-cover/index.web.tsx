export { Cover as WindowCover } from './Cover';
