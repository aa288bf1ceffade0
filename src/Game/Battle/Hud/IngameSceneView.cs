using Game.Battle.Effects;
using Game.Battle.Flow;
using Game.Board.Views;
using Game.Services.Texts;
using Game.Shell;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Everything that is seen of a battle.</summary>
public sealed class IngameSceneView : SceneViewBase
{
    [Bind] private UICanvas _canvas;
    [Bind] private Text _stageLabel;

    private IngameScene? _scene;

    public UICanvas Canvas => _canvas;

    [NotInLayout]
    public FieldEnvironment FieldEnvironment { get; private set; } = null!;

    [NotInLayout]
    public BoardGuideLine BoardGuideLine { get; private set; } = null!;

    [NotInLayout]
    public IngameCardView IngameCardView { get; private set; } = null!;

    [NotInLayout]
    public UIShowBossSpotLight BossSpotLight { get; private set; } = null!;

    /// <summary>The place of the board. Its canvas takes the touches.</summary>
    [NotInLayout]
    public QvPuzzleUIRoot PuzzleUIRoot { get; private set; } = null!;

    public override void OnInitialize(IScene scene)
    {
        _scene = (IngameScene)scene;
        FieldEnvironment = Find<FieldEnvironment>();
        BoardGuideLine = Find<BoardGuideLine>();
        IngameCardView = Find<IngameCardView>();
        BossSpotLight = Find<UIShowBossSpotLight>();
        PuzzleUIRoot = Find<QvPuzzleUIRoot>();
        PuzzleUIRoot.Depth.SetStandardDepth((int)CanvasLayer.Puzzle);
    }

    /// <summary>The stage and its wave stay written above the field.</summary>
    public void ShowWave(WaveNotice wave) => _stageLabel.Value = LocalText.GetStringFormat(wave.InfoKey, [.. wave.InfoValues]);

    private T Find<T>() where T : QvEngine.Component
    {
        var found = GameObject.GetInChildren<T>();
        return found != null ? found : throw new InvalidOperationException($"The layout of the battle has no {typeof(T).Name}.");
    }

    [Bind]
    private void OnButton_Lobby()
    {
        if (_scene != null) _scene.OnButton_Lobby();
    }
}
