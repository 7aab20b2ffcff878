import { goodsPicture } from '#content/art/sets/goods';
import { drawPackages } from '#content/art/sets/named';
import item from '#content/ref/item';
import roleProperty from '#content/ref/roleProperty';

/** A package for each type of goods. */
export default drawPackages('图标_道具', [item, roleProperty], (sign, quality) => goodsPicture(sign!, quality!));
