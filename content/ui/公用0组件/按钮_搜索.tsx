import { SignButton } from './_button';

export default <SignButton sign="搜索" w={60} />;
