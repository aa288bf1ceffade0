using Game.Shell;

namespace Game.Showings.Interface;

/// <summary>The layers of the stage.</summary>
public sealed class InterfaceStageView : SceneViewBase;
