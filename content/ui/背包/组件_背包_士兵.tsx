import { Page } from './_grid';

export default <Page empty="兵营里一个人也没有" />;
