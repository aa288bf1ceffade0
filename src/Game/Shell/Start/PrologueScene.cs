using Game.Services.Films;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Storage;

namespace Game.Shell.Start;

/// <summary>The first scene of the program. The very first time it shows the film of the prologue; then the title takes its place.</summary>
public sealed class PrologueScene : SceneBase
{
    private const string AlreadyShowedPrologue = "ALREADY_SHOWED_PROLOGUE";

    [Bind] private PrologueSceneView _sceneView;

    /// <summary>Lets the next start show the film again.</summary>
    public static void ResetShowedKey() => Preferences.DeleteKey(AlreadyShowedPrologue);

    public override SceneId GetId() => SceneId.Prologue;

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
        var game = GameService.Instance;
        game.GameObject.KeepAcrossScenes();
        game.SceneController.OnInitialize(this);
        game.LoadingNotifyManager.OnInitialize(this);
    }

    public override void OnStartScene(int[] param)
    {
        var films = GameService.Instance.VideoManager;
        films.OnInitialize(this);
        films.PlayIntroVideo(VideoManager.PlayStep.Intro, SkipMovie);
    }

    public override async Task OnStartSceneAsync(int[] param)
    {
        OnStartScene(param);
        await Wait.Frames(1);
    }

    public void SkipMovie() => TransitionIntroScene();

    public void TransitionIntroScene() => GameService.Instance.SceneController.OpenScene(SceneId.Intro);

    protected override void OnStarted()
    {
        OnInitialize();
        if (Preferences.HasKey(AlreadyShowedPrologue))
        {
            TransitionIntroScene();
            return;
        }

        // Before the film, so that whoever ends the game during it does not see it again.
        Preferences.SetInt(AlreadyShowedPrologue, 1);
        Preferences.Save();
        _ = ShowFilm();
    }

    /// <summary>Nothing is initialised yet, but the key past the film speaks the player's language.</summary>
    private async Task ShowFilm()
    {
        await GameService.Instance.MetaTableManager.OnInitializeAsync();
        if (IsSceneGone) return;
        GameInitializer.ProcessSystemLanguageSetup();
        OnStartScene([]);
    }
}
