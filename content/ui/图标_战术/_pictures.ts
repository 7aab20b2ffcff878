import { goods } from '#content/art/goods';
import { drawNamed } from '#content/art/sets/named';
import strategyGrade from '#content/ref/strategyGrade';

export default drawNamed('图标_战术', [strategyGrade], (icon, grade) =>
    goods({ kind: 'card', icon: icon!, quality: Number(grade) }),
);
