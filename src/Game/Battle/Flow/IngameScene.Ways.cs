using Game.Battle.Repeat;
using Game.Services.Sounds;
using Game.Shell;

namespace Game.Battle.Flow;

/// <content>
/// The ways back to the lobby. Each tells it what the player wants next. Where there is no server there is no lobby either, and the battle begins anew.
/// </content>
public sealed partial class IngameScene
{
    /// <summary>Back to where the battle was started.</summary>
    public void ToLobbyContent() => ToLobby(NextActionInLobby.ToContent);

    public void ToLobbyContentWithStage(int stage) => ToLobby(NextActionInLobby.ToContent, stage);

    public void ToLobbyNextStage() => ToLobby(NextActionInLobby.NextStage);

    public void ToLobbyNextStageWithStageId(int nextStageId) => ToLobby(NextActionInLobby.NextStage, nextStageId);

    public void ToLobbyTavern() => ToLobby(NextActionInLobby.ToTarvern);

    public void ToLobbyHeros() => ToLobby(NextActionInLobby.ToHeros);

    public void ToLobbyBag() => ToLobby(NextActionInLobby.ToBag);

    public void ToLobbyQuickSale() => ToLobby(NextActionInLobby.ToQuickSale);

    public void ToLobbySameStage() => ToLobby(NextActionInLobby.SameStage, _stageId);

    /// <summary>The lobby starts the next battle by itself.</summary>
    public void ToLobbyRepeatBattleMode() => ToLobby(NextActionInLobby.RepeatBattleMode, _stageId);

    public override void LeaveForLobby() => ToLobby(NextActionInLobby.ToLobby);

    private static void ToLobby(NextActionInLobby next, params int[] more)
    {
        // Whoever goes elsewhere does not want the next battle to begin there.
        if (next != NextActionInLobby.RepeatBattleMode) GameService.Instance.RepeatBattleService.Stop(RepeatStop.ByPlayer);
        SoundManager.Stop_BGM();
        if (GameService.Instance.TestMode) GameService.Instance.SceneController.OpenScene(SceneId.Ingame);
        else GameService.Instance.SceneController.OpenScene(SceneId.Lobby, [(int)next, .. more]);
    }
}
