import { ListPage } from './_list';

// The battles in which the player's heroes have been.
export default <ListPage name="list_infos" row="ui://邮件/组件_战斗报告_行" none="你的英雄还没有打过仗" />;
