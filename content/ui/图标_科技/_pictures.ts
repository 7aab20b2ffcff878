import { goods } from '#content/art/goods';
import { drawNamed } from '#content/art/sets/named';
import tech from '#content/ref/tech';

export default drawNamed('图标_科技', [tech], (icon) => goods({ kind: 'thing', icon: icon!, color: '#7fb6cc' }));
