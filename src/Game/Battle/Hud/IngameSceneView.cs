using Game.Battle.Flow;
using Game.Board.Views;
using Game.Shell;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Everything that is seen of a battle.</summary>
public sealed class IngameSceneView : SceneViewBase
{
    [Bind] private GameObject _boardPlace;

    private IngameScene? _scene;

    /// <summary>The place of the board. Its canvas takes the touches.</summary>
    [NotInLayout]
    public QvPuzzleUIRoot PuzzleUIRoot { get; private set; } = null!;

    public override void OnInitialize(IScene scene)
    {
        _scene = (IngameScene)scene;
        var root = QvPuzzleUIRoot.Create(_boardPlace);
        PuzzleUIRoot = root != null ? root : throw new InvalidOperationException("The layout of the board's place is missing. Build the content again.");
    }

    [Bind]
    private void OnButton_Lobby()
    {
        if (_scene != null) _scene.OnButton_Lobby();
    }
}
