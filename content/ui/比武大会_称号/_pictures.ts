import { titlePictures } from '#content/art/sets/titles';

export default titlePictures('比武大会_称号');
