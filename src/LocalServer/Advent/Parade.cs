using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>One player in one season of the advent. Whoever gets hold of it has had what was due by then sent to their postbox.</summary>
internal sealed class Parade
{
    // The operation is paid for, so its battles have no entry.
    private static readonly BattleMode Mode = new(
        GameMode.Advent, TransactionReason.AdventOperationSelect, TransactionReason.AdventContinue, QvErrorCode.ECA_ADVENT_GET_HERO_INFO_FAIL, EntryCode: 0);

    /// <summary>The deeds that are counted a second time in the season of <see cref="AdventType.Witch"/>.</summary>
    private static readonly Dictionary<QuestObject, QuestObject> WitchDeeds = new()
    {
        [QuestObject.AdventUseAp] = QuestObject.AdventUseApWitch,
        [QuestObject.AdventScoutingQuestClear] = QuestObject.AdventScoutingQuestClearWitch,
        [QuestObject.AdventRaidClearInTurn] = QuestObject.AdventRaidClearInTurnWitch,
        [QuestObject.AdventRaidTotalDmg] = QuestObject.AdventRaidTotalDmgWitch,
        [QuestObject.AdventRaidParticipation] = QuestObject.AdventRaidParticipationWitch,
        [QuestObject.AdventFieldClear] = QuestObject.AdventFieldClearWitch,
        [QuestObject.AdventRaidClear] = QuestObject.AdventRaidClearWitch,
    };

    private Parade(Player player, AdventSeason season, SeasonProgress progress)
    {
        Player = player;
        Season = season;
        Progress = progress;
    }

    public Player Player { get; }

    public AdventSeason Season { get; }

    public SeasonProgress Progress { get; }

    public Battle Battle => Mode.Of(Player);

    public Scouting Scouting => new(this);

    /// <summary>The operation under way; without one the call is refused.</summary>
    public March March => Progress.March ?? throw new Refusal(QvErrorCode.ECA_ADVENT_OPERATION_ENTITY_NOT_EXIST, "No operation is under way.");

    public AdventOperationData Operation => Tables.AdventOperationRepository.GetOrThrow(March.OperationId);

    /// <summary>Null until the first boss is beaten.</summary>
    public AdventScores.Entry? Score => Player.Call.Find<AdventScores>(Season.Number)?.Entries.Find(entry => entry.UserId == Player.Id);

    /// <summary>The rewards for the season's points that are earned and not yet taken.</summary>
    public List<AdventPointRewardData> WaitingRewards => Tables.AdventPointRewardRepository.GetDatas(Season.Row.RewardGroupNum)
        .FindAll(reward => reward.AccumulatePoint <= Score?.SeasonPoints && !Progress.ClaimedPointRewards.Contains(reward.Id));

    private MetaTableService Tables => Player.Call.Tables;

    /// <summary>The player in each of the current seasons, the older one first.</summary>
    public static List<Parade> Of(Player player)
    {
        Call call = player.Call;
        List<SeasonProgress> kept = player.State<AdventProgress>().Seasons;
        List<AdventSeason> current = AdventSeason.Current(call);
        foreach (SeasonProgress progress in kept) new Parade(player, new AdventSeason(call, progress.Number), progress).SendDues();

        // Somebody may have begun the next one before an update let it come a week later. It goes on then.
        int next = AdventSeason.Next(call).Number;
        kept.RemoveAll(progress => progress.Number != next && !current.Exists(season => season.Number == progress.Number));
        return current.ConvertAll(season =>
        {
            if (kept.Find(progress => progress.Number == season.Number) is not { } own) kept.Add(own = new SeasonProgress { Number = season.Number });
            var parade = new Parade(player, season, own);
            if (own.March?.IsKnown(call.Tables) == false)
            {
                parade.EndMarch();
                if (season.AdmitsEntries) parade.Invite();
            }

            if (own.Offers.Exists(id => call.Tables.AdventOperationRepository.Get(id) == null)) parade.DrawOffers();
            return parade;
        });
    }

    /// <summary>The current season of this lobby.</summary>
    public static Parade? Find(Player player, int lobbyId) => Of(player).Find(parade => parade.Season.Row.Id == lobbyId);

    /// <summary>For a request that names its lobby.</summary>
    public static Parade Named(Call call, int lobbyId)
    {
        Refusal.If(call.Tables.AdventLobbyRepository.Get(lobbyId) == null, QvErrorCode.ECA_ADVENT_LOBBY_DATA_NOT_FOUND);
        return Find(call.Player, lobbyId) ?? throw new Refusal(QvErrorCode.ECA_ADVENT_SCHEDULE_NOT_FOUND, "That parade is not in town.");
    }

    /// <summary>For a request that begins something, which it may only while the battles are open.</summary>
    public static Parade Entered(Call call, int lobbyId)
    {
        Parade parade = Named(call, lobbyId);
        Refusal.Unless(parade.Season.AdmitsEntries, QvErrorCode.ECA_ADVENT_BATTLE_TIME_OVER, "The parade admits nobody now.");
        return parade;
    }

    public void Did(QuestObject what, long amount = 1, int subject = 0)
    {
        foreach (QuestObject deed in NamesOf(what)) Player.Did(deed, amount, subject);
    }

    public IEnumerable<QuestObject> NamesOf(QuestObject what) => Season.Row.AdventType == AdventType.Witch ? [what, WitchDeeds[what]] : [what];

    /// <summary>With the price of an operation. Two parades may be in town, and each letter says to which it invites.</summary>
    public void Invite() => Player.Mail.Send(Tables.ConstantRepository.GetInt(ConstantKeys.AdventDailyMailId) + Season.Row.Id - 1);

    /// <summary>Back to the choice of operations, with new ones on offer.</summary>
    public void EndMarch()
    {
        Progress.March = null;
        Battle.Abandon();
        DrawOffers();
    }

    /// <summary>One operation of each difficulty, each another plan, and none of those that were on offer before.</summary>
    public void DrawOffers()
    {
        List<AdventOperationData> drawn = [];
        foreach (IGrouping<AdventDifficulty, AdventOperationData> rows in Tables.AdventOperationRepository.GetValues()
            .Where(row => row.GroupNum == Season.Row.OperationGroupNum)
            .GroupBy(row => row.Difficulty)
            .OrderBy(rows => rows.Key))
        {
            drawn.Add(Player.Call.Dice.Shuffled(rows)
                .OrderBy(row => drawn.Exists(other => other.StrOpTitle == row.StrOpTitle))
                .ThenBy(row => Progress.Offers.Contains(row.Id))
                .First());
        }

        Progress.Offers = drawn.ConvertAll(row => row.Id);
    }

    private void SendDues()
    {
        long now = Player.Call.NowMs;
        List<int> leftovers = now >= Season.Scouting.End ? Scouting.TakeUnclaimedRewards() : [];
        if (now >= Season.Battles.End && !Progress.IsRankPaid) SendRankRewards();
        if (Season.IsOver)
        {
            List<AdventPointRewardData> waiting = WaitingRewards;
            leftovers.AddRange(waiting.Select(reward => reward.RewardId));
            Progress.ClaimedPointRewards.AddRange(waiting.Select(reward => reward.Id));
        }

        if (leftovers.Count > 0)
            Player.Mail.Send(Tables.ConstantRepository.GetInt(ConstantKeys.AdventLeftoverMailId), leftovers.SelectMany(id => Goods.OfReward(Tables, id)));
    }

    private void SendRankRewards()
    {
        Progress.IsRankPaid = true;
        if (Score == null) return;

        var standings = new AdventStandings(Player.Call, Season);
        int group = Season.Row.RewardGroupNum, order = standings.OrderOf(Player.Id);
        if (Tables.AdventTierRewardRepository.GetData(group, order, standings.Count) is { } tier) Player.Mail.SendReward(tier.TemplateId, tier.RewardId);
        if (Tables.AdventChallengerRewardRepository.GetData(group, order) is { } band) Player.Mail.SendReward(band.TemplateId, band.RewardId);
    }
}
