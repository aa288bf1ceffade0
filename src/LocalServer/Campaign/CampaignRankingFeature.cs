using LocalServer.People;
using QvApiModels.Campaign;
using QvApiModels.Endpoints;

namespace LocalServer.Campaign;

/// <summary>Who has come farthest in the campaign.</summary>
internal sealed class CampaignRankingFeature : IFeature
{
    public void Map(Routes routes) => routes.Map(CampaignApi.GetRanks, Ranks);

    private static RankResponse Ranks(Call call)
    {
        var ranking = new Ranking(
            call,
            call.Every<CampaignState>().OrderBy(real => real.State.ClearedAt).Select(real => (real.Id, (long)real.State.ClearedStageId)),
            place => CampaignProgress.StageIdAt(call, call.People.ProgressOf(place)),
            place => Crowd.IdOf(CampaignProgress.Swapped(place)));
        return new RankResponse { Ranks = [.. ranking.TopAnd(call.Player.Id).Select(entry => RowOf(call, entry.Order, entry.UserId))] };
    }

    private static Rank RowOf(Call call, int order, long userId)
    {
        Person person = call.People.Get(userId);
        int stageId = CampaignProgress.ClearedStageId(call, person);
        return new Rank
        {
            UserId = userId,
            Order = order,
            StageId = stageId,
            ClearAt = person.IsMadeUp ? MadeUpTimeOfWin(call, CampaignProgress.Swapped(Crowd.PlaceOf(userId)), stageId) : call.World<CampaignState>(userId).ClearedAt,
            Nickname = person.Nickname,
            ProfileMetaId = person.Account.ThumbnailId,
            FrameMetaId = person.Account.FrameId,
            FlagMetaId = person.Account.FlagId,
            TitleMetaId = person.Account.TitleId,
        };
    }

    /// <summary>On the day before the ranking first showed it, and the earlier the better the place.</summary>
    private static long MadeUpTimeOfWin(Call call, int place, int stageId)
    {
        int firstDay = Calendar.DayOf(call.People.FoundedAt), age = Math.Max(0, call.Today - firstDay);
        int before = -1;
        while (age - before > 1)
        {
            int middle = (before + age) / 2;
            if (CampaignProgress.StageIdAt(call, Crowd.ProgressOf(place, middle)) >= stageId) age = middle;
            else before = middle;
        }

        return Calendar.StartOfDay(firstDay + age - 1) + (long)(Calendar.Day * Math.Sqrt((place + 0.5) / Crowd.Size));
    }
}
