using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Tables.Client;

namespace Game.Shell.Loading;

/// <summary>The scene between two others: a picture and something worth knowing, while the one is cleared away and the other one made.</summary>
public sealed class LoadingScene : SceneBase
{
    [Bind] private LoadingSceneView _sceneView;

    public override SceneId GetId() => SceneId.Loading;

    public override void OnInitialize() => SceneView = _sceneView;

    public override async Task OnStartSceneAsync(int[] param) => await Wait.Frames(1);

    /// <summary>Shows the tips of a row before its picture.</summary>
    public void SetData(LoadingSceneData loadingSceneData, Layout? picture) => _sceneView.SetData(loadingSceneData, picture);

    /// <summary>Completes when only the new scene is seen.</summary>
    public Task Hide() => _sceneView.Hide();
}
