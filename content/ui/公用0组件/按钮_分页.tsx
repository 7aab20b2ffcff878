import { TabButton } from './_tab';

export default <TabButton w={136} h={56} on="tab-on" off="tab-off" />;
