using Game.Shell;

namespace Game.Stories;

/// <summary>The dark town, before its lamps are lit.</summary>
public sealed class FirstUserStorySceneView : SceneViewBase;
