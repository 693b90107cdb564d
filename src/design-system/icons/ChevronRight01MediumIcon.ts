export { ChevronRightMediumIcon as ChevronRight01MediumIcon } from './ChevronRightMediumIcon';
