using Game.Battle.Flow;
using Game.Shell;
using Game.Ui;

namespace Game.Battle.Results;

/// <summary>Shows how a battle has ended, each kind in its popup, and leads the player on.</summary>
internal static class ResultShow
{
    /// <summary>The battle is over and its scene still open.</summary>
    public static async Task Open(IngameScene scene, BattleResult result)
    {
        if (result is BattleResult.Stage stage) await GameService.Instance.PopupManager.OpenRewardDirectedPopup(UIUtils.GetRewardList(stage.Rewards.ClearAcquires));
        if (scene != null) scene.ToLobbyContent();
    }
}
