import { TabButton } from './_tab';

export default <TabButton w={120} h={72} on="side-on" off="side-off" />;
