/*
 * Quality tab for the fragments' filter, 56 high like the list that holds it.
 */
import { TabButton } from '../公用0组件/_tab';

export default <TabButton w={78} h={56} on="tab-on" off="tab-off" />;
