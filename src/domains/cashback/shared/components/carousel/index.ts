export { Carousel, type CarouselHandle } from './Carousel';
export { Pagination } from './Pagination';
