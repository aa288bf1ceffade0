using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvMetaTable.Tables;

namespace LocalServer.Heroes;

/// <summary>Shows how far the fates have come, and pays each level's reward once.</summary>
internal sealed class FateFeature : IFeature
{
    private const int MostUsersAsked = 100;

    public void Map(Routes routes)
    {
        routes.Map(HeroApi.GetList, call => new FateResponse { FateData = DescribeAll(call) });
        routes.Map(HeroApi.GetFateInfo, call => Describe(call, FateOf(call, "fateInfoId")));
        routes.Map(HeroApi.GetLobby, Summarise);
        routes.Map(HeroApi.GetReward, Claim);
        routes.Map(HeroApi.GetBuffList, ListBuffs);
    }

    private static FateLobbyResponse Summarise(Call call)
    {
        int waiting = call.Player.Heroes.FateLevels.Except(call.Player.State<FateRewards>().Claimed).Count();
        return new FateLobbyResponse { RewardCount = waiting, FateNotice = waiting > 0 };
    }

    private static FateRewardResponse Claim(Call call)
    {
        FateData fate = FateOf(call, "fateId");
        int levelId = call.Query<int>("fateLvId");
        FateLvData level = Fates.LevelsOf(call.Tables, fate).FirstOrDefault(row => row.Id == levelId) ?? throw new Refusal(QvErrorCode.ECH_HERO_FATE_INVALID_NOTFOUND);
        Refusal.Unless(call.Player.Heroes.FateLevels.Contains(level.Id) && call.Player.State<FateRewards>().Claimed.Add(level.Id), QvErrorCode.ECH_HERO_FATE_INVALID_CANTREWARD);
        return new FateRewardResponse { Acquires = call.Player.GrantReward(TransactionReason.FateAchievementReward, level.RewardId).All, FateData = Describe(call, fate) };
    }

    private static FateBuffsResponse ListBuffs(Call call, FateBuffRequest request)
    {
        Refusal.Unless(request.UserIdList?.Count <= MostUsersAsked, QvErrorCode.ECH_HERO_FATE_INVALID_FATEBUFF_LENGTH_ERROR);
        return new FateBuffsResponse
        {
            FateBuffs = request.UserIdList.ConvertAll(id => new FateBuffResponse { UserId = id, FateLvDataIds = [.. call.People.Find(id)?.FateLevels ?? []] }),
        };
    }

    private static FateData FateOf(Call call, string pair) =>
        call.Tables.FateRepository.Get(call.Query<int>(pair)) ?? throw new Refusal(QvErrorCode.ECH_HERO_FATE_INVALID_NOTFOUND);

    private static List<FateInfo> DescribeAll(Call call) => [.. call.Tables.FateRepository.GetValues().Select(fate => Describe(call, fate))];

    private static FateInfo Describe(Call call, FateData fate)
    {
        Roster roster = call.Player.Heroes;
        HashSet<int> claimed = call.Player.State<FateRewards>().Claimed;
        List<FateLvInfo> levels =
        [
            .. Fates.LevelsOf(call.Tables, fate).Select(level => new FateLvInfo
            {
                Id = level.Id,
                FateActivate =
                [
                    .. Fates.ConditionsOf(level).Select(condition => new FateActivateInfo
                    {
                        FateActivateType = (QvApiModels.Hero.Enums.FateActivateType)condition.FateActivateType,
                        FateActivateValue = Math.Min(Fates.Progress(fate, condition.FateActivateType, roster.All), condition.FateActivateValue),
                    }),
                ],
                StateAble = roster.FateLevels.Contains(level.Id),
                RewardAble = !claimed.Contains(level.Id),
            }),
        ];
        return new FateInfo { Id = fate.Id, FateLvData = levels, FateLvCount = levels.Count(level => level.StateAble), RewardCount = levels.Count(level => level is { StateAble: true, RewardAble: true }) };
    }

    private sealed class FateRewards
    {
        public HashSet<int> Claimed { get; set; } = [];
    }
}
