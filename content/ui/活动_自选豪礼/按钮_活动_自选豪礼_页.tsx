import { TabButton } from '../公用0组件/_tab';

export default <TabButton w={347} h={64} on="tab-on" off="tab-off" />;
