using Game.Shell;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <summary>An empty scene with all layers, on which every popup can be looked at with example data.</summary>
public sealed class InterfaceStage : SceneBase
{
    private const string LayoutPath = "Showings/Interface/Stage";

    [Bind] private InterfaceStageView _sceneView;

    /// <summary>Completes when the managers and the tables are ready.</summary>
    [NotInLayout]
    public Task Ready { get; private set; } = Task.CompletedTask;

    /// <summary>Only the layers, for a game that has begun already.</summary>
    public static InterfaceStage Create() => LayoutLibrary.Load(LayoutPath).Create<InterfaceStage>();

    public static InterfaceStage Open(LocalizeType language = LocalizeType.ENG)
    {
        var game = GameService.Instance;
        game.GameObject.KeepAcrossScenes();
        game.TestMode = true;
        game.TestBattle = null;
        game.EscapeManager.ClearBackView();
        var stage = Create();
        stage.Ready = stage.Prepare(language);
        return stage;
    }

    /// <summary>Opens the stage and shows something on it with the data that its example brings.</summary>
    public static void Show(Action<GameService> example, LocalizeType language = LocalizeType.ENG)
    {
        var stage = Open(language);
        // Steps until then, so that a picture does not come before what it is to show.
        while (!stage.Ready.IsCompleted) FrameLoop.Step();
        stage.Ready.GetAwaiter().GetResult();
        example(GameService.Instance);
    }

    public override SceneId GetId() => SceneId.DUMMY_INGAME;

    public override void OnInitialize() => SceneView = _sceneView;

    public override Task OnStartSceneAsync(int[] param) => Task.CompletedTask;

    private async Task Prepare(LocalizeType language)
    {
        var game = GameService.Instance;
        await game.OnInitialize(this, null);
        await game.MetaTableManager.LoadAsyncForOnlyInGame();
        game.SetLocalizeType(language, true);
        game.AtlasService.Tables = game.MetaTableManager;
        game.AtlasService.LoadCommonAtlas();
        ExamplePlayer.Fill(game);
    }
}
