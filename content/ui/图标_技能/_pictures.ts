import { drawNamed } from '#content/art/sets/named';
import { skill } from '#content/art/skill';
import skills from '#content/ref/skill';

export default drawNamed('图标_技能', [skills], (icon, quality) => skill(icon!, Number(quality)));
