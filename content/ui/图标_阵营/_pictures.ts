import { emblem, type FORCES } from '#content/art/emblem';
import { drawNamed } from '#content/art/sets/named';
import force from '#content/ref/force';

export default drawNamed('图标_阵营', [force], (id) => emblem(Number(id) as keyof typeof FORCES));
