import { lettering } from '#content/art/lettering';
import { drawNamed } from '#content/art/sets/named';
import skill from '#content/ref/skill';

/** Called out in battles. */
export default drawNamed('图标_技能名', [skill], (name) => lettering(name!, { size: 44, lean: 0.16 }));
