export { registerRootComponent as startApp } from 'expo'
