import { SignButton } from './_button';

export default <SignButton sign="关闭" w={56} sound="close" />;
