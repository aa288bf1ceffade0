using Game.Shell;

namespace Showings.Interface;

/// <summary>The layers of the stage.</summary>
public sealed class InterfaceStageView : SceneViewBase;
