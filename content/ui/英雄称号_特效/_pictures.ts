import { titlePictures } from '#content/art/sets/titles';

export default titlePictures('英雄称号_特效');
