import { AwakeSlot, BIG } from './_slot';

export default <AwakeSlot w={BIG} />;
