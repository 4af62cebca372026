import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins'

const INTENT = 'android.content.Intent'

const ADDED = [
  {
    // When the app is reopened, such as from the recent apps, Android repeats the intent of its last
    // start, whose link has already been opened.
    tag: 'opened-link',
    anchor: /super\.onCreate/,
    offset: 0,
    newSrc: `    val isReturn = intent.flags and ${INTENT}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReturn || savedInstanceState != null) intent.data = null`,
  },
  {
    // A link that comes while the app starts has no listener yet. The activity keeps it until the
    // app reads it.
    tag: 'early-link',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: ${INTENT}) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
]

/** Makes every link open exactly once. */
const withFreshLinks: ConfigPlugin = (config) =>
  withMainActivity(config, ({ modResults, ...project }) => {
    const contents = ADDED.reduce(
      (src, added) => CodeGenerator.mergeContents({ ...added, src, comment: '  //' }).contents,
      modResults.contents,
    )
    return { ...project, modResults: { ...modResults, contents } }
  })

export default withFreshLinks
