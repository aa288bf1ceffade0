using LocalServer.Inventory;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Who has collected and promoted the most. When the first player in the world reaches a listed score, everybody may fetch a reward.</summary>
internal sealed class GrowthRankingFeature : IFeature
{
    private const int ListLength = 100;

    /// <summary>Only the best of the made-up players can be anywhere near the top of the list.</summary>
    private const int Contenders = 2 * ListLength;

    public void Map(Routes routes)
    {
        routes.Map(HeroApi.GetRanks, Ranks);
        routes.Map(HeroApi.GetFirstHeroGrowth, ListGoals);
        routes.Map(HeroApi.FirstHeroGrowthReward, Reward);
        routes.OnDeed.Add(NoteGrowth);
        routes.OnErased.Add(player => player.Call.Remove<GrowthState>(player.Id));
    }

    private static void NoteGrowth(Player player, Deed deed)
    {
        if (deed.What is not (QuestObject.HeroCollection or QuestObject.HeroPromote)) return;
        Call call = player.Call;
        int score = player.State<GrowthState>().Score = HeroRules.GrowthScore(call.Tables, player.Heroes.All);
        foreach (int goal in call.Tables.RankingFirstAchievedRepository.FirstGrowthDic.Keys.Where(goal => goal <= score))
            call.World<GrowthPioneers>().UserByScore[goal] = FirstToReach(call, goal)?.UserId ?? player.Id;
    }

    private static HeroGrowthRankListResponse Ranks(Call call)
    {
        var ranking = new Ranking(
            call.Every<GrowthState>().Select(real => (real.Id, (long)real.State.Score)),
            place => place < Contenders ? MadeUpScore(call, place) : 0);
        return new HeroGrowthRankListResponse
        {
            GrowthRanks =
            [
                .. from entry in ranking.Top(ListLength)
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
            .. from goal in call.Tables.RankingFirstAchievedRepository.FirstGrowthDic.Keys.Order()
               let first = FirstToReach(call, goal)
               where first != null
               select new FirstGrowthAchieve
               {
                   UserId = first.UserId,
                   GrowthScore = goal,
                   Nickname = first.Nickname,
                   ThumbnailMetaId = first.Account.ThumbnailId,
                   FrameMetaId = first.Account.FrameId,
                   FlagMetaId = first.Account.FlagId,
                   TitleMetaId = first.Account.TitleId,
               },
        ],
        ReceiveGrowthScores = call.Player.State<GrowthState>().Rewarded,
    };

    private static HeroFirstGrowthRewardResponse Reward(Call call, HeroFirstGrowthRewardRequest request)
    {
        RankingFirstAchievedData goal = call.Tables.RankingFirstAchievedRepository.FirstGrowthDic.GetValueOrDefault(request.GrowthScore)
            ?? throw new Refusal(QvErrorCode.ECH_HERO_GROWTH_RANK_ACHIEVE_DATA_NOT_EXIST);
        Refusal.If(FirstToReach(call, request.GrowthScore) == null, QvErrorCode.ECH_HERO_GROWTH_RANK_NOT_EXIST);
        List<int> rewarded = call.Player.State<GrowthState>().Rewarded;
        Refusal.If(rewarded.Contains(request.GrowthScore), QvErrorCode.ECH_HERO_GROWTH_RANK_REWARD_ALREADY_RECEIVE);
        rewarded.Add(request.GrowthScore);
        Receipt won = call.Player.GrantReward(TransactionReason.HeroGrowthRankReward, goal.RewardId);
        return new HeroFirstGrowthRewardResponse
        {
            GrowthScore = request.GrowthScore,
            ClearAcquires = won.Acquires,
            LevelUpAcquires = won.LevelUpAcquires,
            LevelUpItemCapacities = won.LevelUpItemCapacities,
            ExpReward = won.ExpReward,
        };
    }

    private static Person? FirstToReach(Call call, int goal) =>
        call.World<GrowthPioneers>().UserByScore.TryGetValue(goal, out long userId) ? call.People.Get(userId)
        : MadeUpScore(call, place: 0) >= goal ? call.People.MadeUp(0)
        : null;

    private static int MadeUpScore(Call call, int place) => HeroRules.GrowthScore(call.Tables, call.People.MadeUp(place).Heroes);

    private sealed class GrowthState
    {
        public int Score { get; set; }

        public List<int> Rewarded { get; set; } = [];
    }

    private sealed class GrowthPioneers
    {
        public Dictionary<int, long> UserByScore { get; set; } = [];
    }
}
