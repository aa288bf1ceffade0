/*
 * Names itself as the loading scene and otherwise does nothing: its start and hide steps return
 * finished tasks, so awaiting them costs no time.
 */
using QvMetaTable.Tables.Client;

namespace Game.Shell;

/// <summary>The scene between two others.</summary>
public sealed partial class LoadingScene : SceneBase
{
    public override SceneId GetId() => SceneId.Loading;

    public override void OnInitialize() { }

    public override Task OnStartSceneAsync(int[] param) => Task.CompletedTask;

    public void SetData(LoadingSceneData loadingSceneData) { }

    public Task Hide() => Task.CompletedTask;
}
