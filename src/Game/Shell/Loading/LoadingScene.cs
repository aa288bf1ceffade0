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

    /// <summary>Shows the picture and the tips of a row. Completes when they can be seen.</summary>
    public Task SetData(LoadingSceneData loadingSceneData) => _sceneView.SetData(loadingSceneData);

    /// <summary>Completes when only the new scene is seen.</summary>
    public Task Hide() => _sceneView.Hide();
}
