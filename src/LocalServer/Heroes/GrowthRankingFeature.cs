using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Who has collected and promoted the most. When the first player in the world reaches a listed score, everybody may fetch a reward.</summary>
internal sealed class GrowthRankingFeature : IFeature
{
    /// <summary>Only the best of the made-up players can be anywhere near the top of the list.</summary>
    private const int Contenders = 2 * Ranking.ListLength;

    /// <summary>The place in the crowd of the one who gets to each goal before the others.</summary>
    private const int Pioneer = 16;

    public void Map(Routes routes)
    {
        routes.Map(HeroApi.GetRanks, Ranks);
        routes.Map(HeroApi.GetFirstHeroGrowth, ListGoals);
        routes.Map(HeroApi.FirstHeroGrowthReward, Reward);
        routes.OnDeed.Add(NoteGrowth);
    }

    private static void NoteGrowth(Player player, Deed deed)
    {
        if (deed.What is not (QuestObject.HeroCollection or QuestObject.HeroPromote)) return;
        Call call = player.Call;
        int score = player.State<GrowthState>().Score = Logics.GrowthPoint.GetScore(call.Tables, player.Heroes.All);
        MilestonesOf(call).Note(player, goal => goal.RankingObjectValue <= score);
    }

    private static HeroGrowthRankListResponse Ranks(Call call)
    {
        var ranking = new Ranking(
            call,
            call.Every<GrowthState>().Select(real => (real.Id, (long)real.State.Score)),
            place => place < Contenders ? MadeUpScore(call, place) : 0);
        return new HeroGrowthRankListResponse
        {
            GrowthRanks =
            [
                .. from entry in ranking.Top()
                   let account = call.People.Get(entry.UserId).Account
                   select new GrowthRank
                   {
                       UserId = entry.UserId,
                       Order = entry.Order,
                       Score = (int)entry.Score,
                       NickName = account.Nickname,
                       ProfileMetaId = account.ThumbnailId,
                       FrameMetaId = account.FrameId,
                       FlagMetaId = account.FlagId,
                       TitleMetaId = account.TitleId,
                   },
            ],
        };
    }

    private static FirstHeroGrowthAchieveResponse ListGoals(Call call) => new()
    {
        FirstGrowthAchieves =
        [
            .. from reached in MilestonesOf(call).Reached
               let first = reached.First
               select new FirstGrowthAchieve
               {
                   UserId = first.UserId,
                   GrowthScore = reached.Goal.RankingObjectValue,
                   Nickname = reached.Nickname,
                   ThumbnailMetaId = first.Account.ThumbnailId,
                   FrameMetaId = first.Account.FrameId,
                   FlagMetaId = first.Account.FlagId,
                   TitleMetaId = first.Account.TitleId,
               },
        ],
        ReceiveGrowthScores = [.. MilestonesOf(call).Rewarded.Select(goal => goal.RankingObjectValue)],
    };

    private static HeroFirstGrowthRewardResponse Reward(Call call, HeroFirstGrowthRewardRequest request)
    {
        RankingFirstAchievedData goal = call.Tables.RankingFirstAchievedRepository.FirstGrowthDic.GetValueOrDefault(request.GrowthScore)
            ?? throw new Refusal(QvErrorCode.ECH_HERO_GROWTH_RANK_ACHIEVE_DATA_NOT_EXIST);
        Receipt won = MilestonesOf(call).Reward(goal, TransactionReason.HeroGrowthRankReward,
            QvErrorCode.ECH_HERO_GROWTH_RANK_NOT_EXIST, QvErrorCode.ECH_HERO_GROWTH_RANK_REWARD_ALREADY_RECEIVE);
        return won.Into(new HeroFirstGrowthRewardResponse { GrowthScore = request.GrowthScore });
    }

    private static Milestones MilestonesOf(Call call) =>
        new(call, RankingObjectType.HeroGrowthPoint, goal => MadeUpScore(call, Pioneer) >= goal.RankingObjectValue ? call.People.MadeUp(Pioneer) : null);

    private static int MadeUpScore(Call call, int place) => Logics.GrowthPoint.GetScore(call.Tables, call.People.MadeUp(place).Heroes);

    private sealed class GrowthState
    {
        public int Score { get; set; }
    }
}
