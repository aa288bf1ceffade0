namespace Game.Shell.Start;

/// <summary>The screen on which the film of the prologue is shown.</summary>
public sealed class PrologueSceneView : SceneViewBase;
