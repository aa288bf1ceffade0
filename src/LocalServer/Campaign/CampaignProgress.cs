using LocalServer.Inventory;
using LocalServer.People;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Campaign;

/// <summary>Where real and made-up players stand in the campaign.</summary>
internal static class CampaignProgress
{
    /// <summary>Swaps neighbours in the crowd, so that those who lead here are not those with the finest heroes. The crowd's size is a multiple of 16, so nobody is swapped out of it.</summary>
    private const int Swap = 11;

    private const int SwapGroup = 16;

    /// <summary>The place in the crowd of the made-up player who is at this place in the campaign, and the other way round.</summary>
    public static int Swapped(int place) => place ^ Swap;

    /// <summary>The only stage that the player can play; null when all are won.</summary>
    public static CampaignData? Next(Player player)
    {
        var stages = player.Call.Tables.CampaignRepository;
        int id = player.State<CampaignState>().ClearedStageId;
        return stages.Get(id) is { } cleared ? stages.Get(cleared.NextStageId) : stages.GetValues().FirstOrDefault(stage => stage.Id > id);
    }

    /// <summary>The last stage that the player has won, or null. When an update has taken it away, the one before it.</summary>
    public static CampaignData? Cleared(Player player)
    {
        var stages = player.Call.Tables.CampaignRepository;
        int id = player.State<CampaignState>().ClearedStageId;
        return stages.Get(id) ?? stages.GetValues().LastOrDefault(stage => stage.Id < id);
    }

    /// <summary>Whether the hero joins the player at a stage that is still ahead.</summary>
    public static bool WillBring(Player player, int unitId) =>
        player.Call.Tables.CampaignRepository.GetValues().Where(stage => stage.Id > player.State<CampaignState>().ClearedStageId)
            .Any(stage => Goods.OfReward(player.Call.Tables, stage.ClearRewardId).Contains(Goods.Hero(unitId)));

    /// <summary>The last stage that somebody has won, or 0.</summary>
    public static int ClearedStageId(Call call, Person person) =>
        person.IsMadeUp ? new MadeUpDeeds(call.Tables, person.Road).StageId : call.Find<CampaignState>(person.UserId)?.ClearedStageId ?? 0;

    /// <summary>Where a made-up player stood in the campaign when the world was so many days old.</summary>
    public static MadeUpDeeds Of(Call call, int place, int age) => new(call.Tables, call.Realm.Crowd.RoadOf(place, age));

    /// <summary>How many of the crowd's first places had come as far as the feature asks without a guild that took them along.</summary>
    public static int PlacesWith(Call call, ContentsType contents, int age)
    {
        int places = Enumerable.Range(0, Crowd.Size).TakeWhile(place => new MadeUpDeeds(call.Tables, Crowd.AmbitionOf(place, age)).HasOpened(contents)).Count();
        return places / SwapGroup * SwapGroup;
    }
}
