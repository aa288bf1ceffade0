using LocalServer.People;
using QvMetaTable.Tables;

namespace LocalServer.Campaign;

/// <summary>Where real and made-up players stand in the campaign.</summary>
internal static class CampaignProgress
{
    /// <summary>The only stage that the player can play; null when all are won.</summary>
    public static CampaignData? Next(Player player)
    {
        var stages = player.Call.Tables.CampaignRepository;
        return stages.Get(player.State<CampaignState>().ClearedStageId) is { } cleared ? stages.Get(cleared.NextStageId) : stages.FirstData;
    }

    /// <summary>The last stage that somebody has won, or 0.</summary>
    public static int ClearedStageId(Call call, Person person) =>
        person.IsMadeUp ? StageIdAt(call, person.Progress) : call.Find<CampaignState>(person.UserId)?.ClearedStageId ?? 0;

    /// <summary>The last stage that a made-up player of this progress has won, or 0.</summary>
    public static int StageIdAt(Call call, double progress)
    {
        IReadOnlyList<CampaignData> stages = call.Tables.CampaignRepository.GetValues();
        int won = (int)Math.Round(progress * stages.Count);
        return won == 0 ? 0 : stages[won - 1].Id;
    }
}
