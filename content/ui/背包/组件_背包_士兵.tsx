/*
 * Soldiers' page of the bag. Its wide rows replace the default item: one of 696 fills the narrow
 * page's line.
 */
import { Page } from './_grid';

export default <Page empty="兵营里一个人也没有" way="去兵营" item="ui://背包/组件_背包_士兵_行" />;
