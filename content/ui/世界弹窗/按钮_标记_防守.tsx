import { MarkKind } from './_markKind';

export default <MarkKind src="icon:shield" tint="blue" label="防守" />;
