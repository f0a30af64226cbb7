import { ClosedShop } from '../ClosedShop';

/**
 * Written in both languages and part of the build, because nothing can be loaded. The direction marks keep each full
 * stop on its language's side.
 */
const appConfigErrorMessage =
  'Sorry, something’s not right. We cannot access our server at the moment. Please change your network connection and restart the app, or try to use our site to continue shopping.\u200E' +
  ' \n\n ' +
  'عذرًا، حدث خطأ ما. لا يمكننا الوصول إلى الخادم في الوقت الحالي. يُرجى تغيير اتصالك بالشبكة وإعادة تشغيل التطبيق، أو متابعة التسوق عبر موقعنا.\u200F';

export const AppConfigErrorScreen = () => <ClosedShop text={appConfigErrorMessage} />;
