export { BulletPoint } from './BulletPoint';
export { BulletsList, BulletsListRaw } from './BulletsList';
