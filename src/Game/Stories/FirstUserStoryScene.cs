using Game.Features.Account;
using Game.Shell;
using QvApiModels.Member;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Stories;

/// <summary>Where a new player begins: somebody asks for a name, and shows the way to town.</summary>
public sealed class FirstUserStoryScene : SceneBase
{
    [Bind] private FirstUserStorySceneView _sceneView;

    private static GameService Game => GameService.Instance;

    public override SceneId GetId() => SceneId.FirstUserStory;

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _sceneView.OnInitialize(this);
    }

    public override async Task OnStartSceneAsync(int[] param) => await Wait.Frames(1);

    public override void OnCompleteScene() => AskForName();

    /// <summary>Whoever has a name goes on to town.</summary>
    private void AskForName()
    {
        if (Game.DataManager.User.User?.State != User.STATE_REG)
        {
            Game.SceneController.OpenScene(SceneId.Lobby);
            return;
        }

        var content = GameObject.GetOrAdd<NicknameSetupContent>();
        content.SetNicknameType(NicknameType.None);
        content.ActionOnPopupClose = () => Game.SceneController.OpenScene(SceneId.Lobby);
        content.OnStartContent();
    }
}
