import { drawPackages } from '#content/art/sets/named';
import { skill } from '#content/art/skill';
import skills from '#content/ref/skill';

/** A package for each quality. */
export default drawPackages('图标_技能', [skills], (icon, quality) => skill(icon!, Number(quality)));
