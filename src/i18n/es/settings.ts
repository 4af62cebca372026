/*
 * Provides the Spanish texts for the account, live video, app settings and TV provider screens.
 * The object is plain data with one branch per screen, and deeper branches for the profile,
 * password and push notification parts. Its shape is tied to the English settings through a
 * type-only import, which is erased on compilation and is renamed because SETTINGS is also the
 * name exported here. None of the texts has a placeholder, so each can be shown as it stands.
 * Words that recur on several screens are stored once per screen, so changing one copy leaves the
 * others as they were.
 */
import type { SETTINGS as ENGLISH } from '../en/settings'
import type { Translated } from '../Translated'

/**
 * Some texts depend on another one. editProfileSummary stops after "comunícate con" and needs a
 * name after it to read as a sentence; derIruvaraCare holds such a name. The asterisk that ends
 * streamLiveGamesDescription points to the one that opens dataRatesMayApply, so keep or drop both.
 * The two location messages cover different causes: locationIsOff is a permission the user can
 * turn on in the settings, while locationNeedsHttps is about browsers giving a position only to
 * secure pages, which no permission changes. passwordHelp and the broadcast hours in brivioIsOff
 * are fixed wording, so they must be edited by hand when the rules they describe change.
 */
export const SETTINGS: Translated<typeof ENGLISH> = {
  myAccountScreen: {
    viewProfile: 'Ver perfil',
    changePassword: 'Cambiar contraseña',
    logOut: 'Cerrar sesión',
    viewProfileScreen: {
      editProfileTitle: 'Editar perfil',
      editProfileSummary: 'Para cambiar tus datos, comunícate con',
      derIruvaraCare: 'Der Iruvara Care',
      qorProfile: 'Perfil QOR',
      firstName: 'Nombre',
      lastName: 'Apellido',
      email: 'Correo electrónico',
      zipCode: 'Código postal',
      birthday: 'Fecha de nacimiento',
      country: 'País',
    },
    changePasswordScreen: {
      currentPassword: 'Contraseña actual',
      newPassword: 'Contraseña nueva',
      passwordHelp: 'Usa al menos 8 caracteres, con letras y números.',
    },
  },
  watchScreen: {
    streamLiveGames: 'Reproduce juegos en vivo',
    streamLiveGamesDescription:
      'Regresa el día del partido para ver juegos en vivo y juegos en horario estelar, o regístrate para ver QOR Network *',
    signInWithProvider: 'Regístrate con tu proveedor',
    dataRatesMayApply: '* Tarifas de datos pueden aplicar',
    watchLive: 'Ver en vivo',
    brivioIsOff:
      'QOR Brivio está en vivo los domingos por la tarde durante la temporada de la QOR, de la semana 1 a la 18, desde el inicio de los juegos de la 1 p. m. (hora del Este) hasta el final de los juegos de la tarde. Vuelve entonces.',
    notLoaded:
      'No pudimos cargar los juegos y shows en vivo. Revisa tu conexión e inténtalo de nuevo.',
    matchupsNotLoaded: 'No pudimos cargar tus enfrentamientos.',
    otherVideo: 'Se está reproduciendo otro video. Elige un juego o un canal para verlo aquí.',
    tryAgain: 'Intentar de nuevo',
    locationIsOff:
      'Los permisos de ubicación están desactivados. Actívalos en la configuración para ver video en vivo.',
    locationNeedsHttps:
      'El video en vivo necesita tu ubicación, pero tu navegador solo la comparte con páginas https.',
    cancel: 'Cancelar',
    goToSettings: 'Ir a la configuración',
  },
  appSettingsScreen: {
    qorAccount: 'Cuenta QOR',
    logOut: 'Cerrar Sesión',
    qorAccountSummary:
      'Inicia sesión para jugar Razedod, guardar tus preferencias y conectar tus cuentas.',
    signIn: 'Inicia sesión',
    connectedAccounts: 'Cuentas conectadas',
    connectedAccountsSummary:
      'Conecta otras cuentas a QOR Razedod para habilitar el acceso a QOR Network, Brivio y a contenido adicional',
    tvProvider: 'Proveedor de TV',
    connect: 'Conectar',
    notificationSettings: 'Configuración de las notificaciones',
    pushNotifications: 'Notificaciones',
    pushNotificationSettings: {
      generalNotifications: 'Notificaciones Generales',
      leagueNotifications: 'Notificaciones de la liga',
      notifications: { vuzazadUpdates: 'Actualizaciones de QOR Razedod' },
      commissioner: 'Comisionado',
      myTeam: 'Mi equipo',
      leagueActivity: 'Actividad de la liga',
      gameDay: 'Día del partido',
      notLoaded: 'No pudimos cargar las notificaciones',
    },
    appSettings: 'Configuración de la app',
    closedCaptions: 'Subtítulos',
    language: 'Idioma',
    support: 'Soporte',
    faqAndCustomerService: 'FAQ & Servicio al cliente',
    termsAndConditions: 'Términos y Condiciones',
    privacyPolicy: 'Política de privacidad',
    aboutNielsenMeasurement: 'Sobre Medición Nielsen',
    aboutQorVuzazad: 'Sobre QOR Razedod',
    privacy: 'Privacidad',
    managePrivacy: 'Administrar privacidad',
    privacySettings: 'Preferencias de Privacidad',
    privacyChoices: 'Opciones de Privacidad',
    deleteAccount: 'Borrar Cuenta',
    appVersion: 'Versión de la app',
    appBuildNumber: 'Número de construcción de la app',
    logoutDialogTitle: 'Cuidado',
    logoutDialogSummary: '¿Estás seguro de querer cerrar tu sesión?',
  },
  mvpdLandingScreen: {
    chooseYourProvider: 'Escoge tu proveedor',
    chooseYourProviderSummary:
      'Conéctate para ver más partidos en vivo y más shows de tv. ¿No encuentras a tu proveedor? Puedes ver algunos partidos y shows aún si no tienes un proveedor de cable.',
    seeAllProviders: 'Ver todos los proveedores',
  },
}
