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
            place => CampaignProgress.Of(call, CampaignProgress.Swapped(place), call.People.Age).StageId,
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
            ClearAt = person.IsMadeUp ? MadeUpTimeOfWin(call, Crowd.PlaceOf(userId), stageId) : call.World<CampaignState>(userId).ClearedAt,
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
        int age = call.People.Age, before = -1;
        while (age - before > 1)
        {
            int middle = (before + age) / 2;
            if (CampaignProgress.Of(call, place, middle).StageId >= stageId) age = middle;
            else before = middle;
        }

        double lateness = Math.Sqrt((CampaignProgress.Swapped(place) + 0.5) / Crowd.Size);
        return Calendar.StartOfDay(Calendar.DayOf(call.People.FoundedAt) + age - 1) + (long)(Calendar.Day * lateness);
    }
}
