using Game.Battle.Results;
using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Common;
using QvSdk;

namespace Game.Battle.Flow;

/// <content>What every mode does around its report to the server.</content>
public partial class IngameStageManager
{
    private Task _resultShow = Task.CompletedTask;

    /// <summary>Whether nothing of the result is still to come: neither the experience, nor a new level, nor whoever has joined.</summary>
    public bool IsResultShown => _resultShow.IsCompleted;

    protected static GameService Game => GameService.Instance;

    protected static DataManager Data => Game.DataManager;

    /// <summary>Whether the player has all heroes of a troop. Without one of them the server would refuse every report.</summary>
    protected static bool Owns(IEnumerable<int>? unitIds) => NetworkUtil.CreateApiValidate(unitIds, Data.Hero.GetHeroInventoryUnitMetaId);

    /// <summary>Whether the server may hear how the battle has ended. If not, the player leaves it.</summary>
    /// <param name="getHeroMetaIds">The troop that set off. Only the server's battles know it.</param>
    protected bool CanReport(Func<IEnumerable<int>?> getHeroMetaIds)
    {
        if (Setting.IsOffline) Leave();
        else if (!Owns(getHeroMetaIds())) LeaveAsInvalid();
        else return true;
        return false;
    }

    /// <summary>Puts what a battle has brought into the bag.</summary>
    /// <returns>The player's level before that, with the way to the next one as its fraction.</returns>
    protected static float TakeRewards(IClearRewards answer)
    {
        float before = Data.User.User is { } user ? IngameResultPopup.GetUserLevelAndFillAmount(user) : 0;
        Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.ClearAcquires);
        Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.LevelUpAcquires);
        Game.RepeatBattleService.OnIngameCleared(answer.ClearAcquires);
        Game.UserLevelupNotify.SetReward(answer.LevelUpAcquires, answer.LevelUpItemCapacities, answer.ExpReward);
        return before;
    }

    /// <summary>The server has agreed to another try.</summary>
    protected void OnContinued(int continueCount, List<RewardItem>? price)
    {
        Data.Inventory.UpdateReward(InventoryUpdateType.Consume, price);
        if (this != null && IngameScene != null) ContinuePlay(continueCount);
    }

    /// <summary>Tells the player how the battle has ended. The scene may have gone while the server's answer was on its way.</summary>
    protected void ShowResult(BattleResult result)
    {
        if (this != null && IngameScene != null) _resultShow = ResultShow.Open(IngameScene, result);
    }

    /// <summary>Back to where the battle was started, without a result to show. Where there is no server, it begins anew.</summary>
    protected void Leave()
    {
        if (this == null || IngameScene == null) return;
        if (Setting.IsOffline) Game.SceneController.OpenScene(SceneId.Ingame);
        else ReturnToLobby(IngameScene);
    }

    protected virtual void ReturnToLobby(IngameScene scene) => scene.ToLobbyContent();

    /// <summary>The server knows nothing of this battle, or would not take its report.</summary>
    protected void LeaveAsInvalid() => Game.PopupManager.OpenMessagePopup(LocalText.GetString("ECC_INVALID_STAGE_PROCESS"), Leave);
}
