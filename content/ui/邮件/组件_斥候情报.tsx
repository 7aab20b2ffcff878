import { ListPage } from './_list';

// What happens to the force's cities.
export default <ListPage name="list" row="ui://邮件/组件_军情_行" none="边境平安无事" />;
