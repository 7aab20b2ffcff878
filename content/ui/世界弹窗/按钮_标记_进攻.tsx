import { MarkKind } from './_markKind';

export default <MarkKind src="icon:crossed-swords" tint="red" label="进攻" />;
