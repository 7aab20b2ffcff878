import { Calendar } from './_calendar';

export default <Calendar row="ui://英雄拍卖/组件_日历新_行" />;
