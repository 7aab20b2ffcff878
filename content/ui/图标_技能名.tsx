import { lettering } from '#content/art/lettering';
import { drawPackages } from '#content/art/sets/named';
import skill from '#content/ref/skill';

/** Called out in battles; a package for each quality. */
export default drawPackages('图标_技能名', [skill], (name) => lettering(name!, { size: 44, lean: 0.16 }));
