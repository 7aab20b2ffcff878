import { SignButton } from './_button';

export default <SignButton sign="返回" sound="close" />;
