import { ListPage } from './_list';

// Fortresses of the force that others hold.
export default <ListPage name="list" row="ui://邮件/组件_军情_行" none="要塞都在我们手里" />;
