using Game.Battle.Flow;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Routines;

namespace Game.Battle.Results;

/// <summary>Shows how a battle has ended, each kind in its popup, and leads the player on.</summary>
internal static class ResultShow
{
    private const int BestWin = 3;

    private static GameService Game => GameService.Instance;

    /// <summary>The battle is over and its scene still open.</summary>
    public static async Task Open(IngameScene scene, BattleResult result)
    {
        if (result is BattleResult.Stage stage) await ShowStage(scene, stage);
        else if (scene != null) scene.ToLobbyContent();
    }

    /// <summary>What was won, then what the player has learned by it, a new level if that was enough for one, and whoever has joined.</summary>
    private static async Task ShowStage(IngameScene scene, BattleResult.Stage stage)
    {
        var heroes = scene.StageManager!.CardHeroes;
        var floor = stage as BattleResult.Floor;
        if (await Game.PopupManager.OpenPopupAsync(PopupId.IngameResult, isDimmedCloseable: false) is not IngameResultPopup popup) return;
        popup.OnInitialize();
        popup.SetClearView(Game.DataManager.GameMode.GameMode, stage.Rewards.ClearAcquires, stage.StageId, stage.NextStageId);
        if (floor is not null) popup.SetClearStars(floor.Stars[0], floor.Stars[1], floor.Stars[2]);
        popup.SetWinSpine(heroes, floor?.Stars.Count(static isWon => isWon) ?? BestWin);
        var counted = new TaskCompletionSource();
        popup.SetUserExp(stage.LevelBefore, IngameResultPopup.GetUserLevelAndFillAmount(Game.DataManager.User.User!), () => counted.TrySetResult());
        await counted.Task;
        popup.ShowUserLevelupNotify();
        while (popup != null && !Game.UserLevelupNotify.IsViewClose()) await Wait.Frames(1);
        if (popup != null) await Game.PopupManager.OpenRewardDirectedPopup(UIUtils.GetRewardList(stage.Rewards.ClearAcquires));
    }
}
