import { ListPage } from './_list';

// What the officers of the force have ordered.
export default <ListPage name="list" row="ui://邮件/组件_军情_行" none="现在没有国令" />;
