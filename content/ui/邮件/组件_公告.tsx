import { ListPage } from './_list';

// What the operators have to say to everybody.
export default <ListPage name="list" row="ui://邮件/组件_公告_行" none="没有公告" />;
