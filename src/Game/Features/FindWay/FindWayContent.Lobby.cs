using Game.Data;
using Game.Requests;
using Game.Shell;
using Game.Ui;
using QvApiModels.Common;
using QvApiModels.Event.Enums;
using QvApiModels.Mission.MiniGame;

namespace Game.Features.FindWay;

/// <content>What the event's page asks for: the ranking, its presents, and a game.</content>
public sealed partial class FindWayContent
{
    private static MiniGameLobbyResponse? Lobby => DataManager.Event.MiniGameLobbyResponse;

    /// <summary>Reads the ranking anew. Ends also when that fails.</summary>
    public static Task OnReqMiniGameDataAsync(int groupNum) =>
        NetworkHandler.MiniGame.GetRankAsync(EventType.FindWay, groupNum, DataManager.Event.SetMiniGameLobbyResponse);

    /// <summary>Takes the present for the player's place. False: it could not be had.</summary>
    public static async Task<bool> OnReqGetRankRewardAsync(int groupNum)
    {
        var answer = await NetworkHandler.MiniGame.GetRankRewardAsync(NetworkHandler.TransactionId, EventType.FindWay, groupNum, static answer => Receive(answer.ClearAcquires));
        if (answer != null && Lobby is { } lobby) lobby.RankReward = true;
        return answer != null;
    }

    /// <summary>Takes the present for all points together. False: it could not be had.</summary>
    public static async Task<bool> OnReqGetAccumulateRewardAsync(int rewardTableId, int groupNum)
    {
        var answer = await NetworkHandler.MiniGame.GetAccumulateRewardAsync(
            NetworkHandler.TransactionId, rewardTableId, EventType.FindWay, groupNum, static answer => Receive(answer.ClearAcquires));
        if (answer != null && Lobby is { } lobby) (lobby.AccumulateRewards ??= []).Add(rewardTableId);
        return answer != null;
    }

    /// <summary>Has a game prepared at the server, and begins it.</summary>
    /// <param name="groupNum">The event's group.</param>
    /// <param name="logTraceId">Joins the reports of one visit.</param>
    /// <param name="leave">Closes what the player leaves for it.</param>
    public async Task OnReqGetPrepareAsync(int groupNum, string logTraceId, Action leave)
    {
        var title = DataManager.Event.ReadPictures([FindWayPage.Title]);
        var answer = await NetworkHandler.FindWay.GetPrepareAsync(EventType.FindWay, groupNum);
        await title;
        if (answer == null || IsGone) return;
        DataManager.Event.MiniGamePublicKey = answer.PublicKey;
        (_groupNum, _logTraceID) = (groupNum, logTraceId);
        if (GameService.Instance.CDNConfig.InGameLog) NetworkHandler.MiniGame.ClientFindWayPrepareAsync(_logTraceID, groupNum, Lobby?.ClearCount ?? 0);
        leave();
        OnStartContent();
    }

    private static void Receive(List<RewardItem>? rewards)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, rewards);
        if (rewards is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards));
    }
}
