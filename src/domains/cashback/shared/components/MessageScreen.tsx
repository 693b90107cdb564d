export { MessageScreen } from '@/components/message-screen';
