export { BulletPoint } from './BulletPoint';
export { BulletsList, BulletsListRaw } from './BulletsList';
export { DotBulletPoint } from './DotBulletPoint';
