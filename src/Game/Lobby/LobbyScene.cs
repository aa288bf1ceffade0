using Game.Services.Sounds;
using Game.Shell;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Lobby;

/// <summary>The town.</summary>
public sealed class LobbyScene : SceneBase
{
    [Bind] private LobbySceneView _sceneView;

    public override SceneId GetId() => SceneId.Lobby;

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
    }

    public override async Task OnStartSceneAsync(int[] param)
    {
        SoundManager.Play_BGM("BGM_Territory");
        _sceneView.UpdateView();
        await Wait.Frames(1);
    }
}
