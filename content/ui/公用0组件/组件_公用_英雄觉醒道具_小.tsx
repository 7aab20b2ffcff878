import { AwakeSlot, SMALL } from './_slot';

export default <AwakeSlot w={SMALL} />;
