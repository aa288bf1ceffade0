using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.ChallengeTower;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tower;

/// <summary>The floors of the tower: won one after the other, played again for stars and score, and all new every season.</summary>
internal sealed class TowerFeature : IFeature
{
    private static readonly BattleMode Mode = new(
        GameMode.Challenge_Tower, TransactionReason.ChallengeTowerPrepare, TransactionReason.ChallengeTowerContinue,
        QvErrorCode.ECC_CHALLENGE_TOWER_INVALID_DECK, QvErrorCode.ECC_CHALLENGE_TOWER_INSUFFICIENT_AP);

    public void Map(Routes routes)
    {
        routes.Map(ChallengeTowerApi.Decks, call => new DecksResponse { Decks = Mode.Of(call.Player).Decks.ConvertAll(deck => deck.As<Deck>()) });
        routes.Map(ChallengeTowerApi.UpdateDeck, UpdateDeck);
        routes.Map(ChallengeTowerApi.GetLobby, Lobby);
        routes.Map(ChallengeTowerApi.GetStage, TopFloor);
        routes.Map(ChallengeTowerApi.Prepare, Prepare).Needs(ContentsType.ChallengeTower);
        routes.Map(ChallengeTowerApi.UpdateClear, Clear);
        routes.Map(ChallengeTowerApi.Fail, Fail);
        routes.Map(ChallengeTowerApi.ContinueStage, Continue);
    }

    /// <summary>The player's climb in the running season. That of an ended one makes room for it, and leaves its ranking reward.</summary>
    public static TowerState Climb(Player player)
    {
        TowerState state = player.State<TowerState>();
        int season = TowerSeason.Current(player.Call).Number;

        if (season == state.Season) return state;

        if (state.Floors.Count > 0 && state.Season < season)
        {
            state.UnpaidSeasons.Add(state.Season);
            if (!state.IsConquestRewarded) state.SeasonsWithoutPresent.Add(state.Season);
        }

        (state.Season, state.Floors, state.IsConquestRewarded) = (season, [], false);
        Mode.Of(player).Abandon();
        return state;
    }

    private static DeckResponse UpdateDeck(Call call, DeckUpdateRequest request) =>
        new() { Deck = Mode.Of(call.Player).SaveDeck(Lineup.Of(request.Deck), request.HeroMetaIds).As<Deck>() };

    private static LobbyResponse Lobby(Call call)
    {
        TowerState state = Climb(call.Player);
        var season = new TowerSeason(call, state.Season);
        return new LobbyResponse
        {
            Conquer = season.Conqueror() is { } first ? new Conquer { Season = season.Number, ConquerUserNickname = first.Nickname } : null,
            ClearedStage = state.Floors,
            SeasonEndTime = season.EndsAt,
            ConquerRewarded = state.IsConquestRewarded,
            PrevSeasonRankReward = state.UnpaidSeasons.Count > 0,
        };
    }

    private static StageResponse TopFloor(Call call)
    {
        TowerState state = Climb(call.Player);
        return new StageResponse { CurrentClearedStage = state.Floors.LastOrDefault(), SeasonEndTime = new TowerSeason(call, state.Season).EndsAt };
    }

    private static StagePrepareResponse Prepare(Call call, StagePrepareRequest request)
    {
        TowerData floor = call.Tables.TowerRepository.Get(request.StageId) ?? throw new Refusal(QvErrorCode.ECC_CHALLENGE_TOWER_META_NOT_FOUND);
        int floorsWon = Climb(call.Player).Floors.Count;
        Refusal.If(floor.StageNum > floorsWon + 1, QvErrorCode.ECC_CHALLENGE_TOWER_STAGE_CORRESPOND_FAIL, "The floor below is not won yet.");

        Battle battle = Mode.Of(call.Player);
        battle.Begin(floor.Id, Lineup.Of(request.Deck), request.HeroMetaIds, battle.Entry(floor.ApCost));
        call.Player.Did(QuestObject.ChallengeTowerStageEnter, 1, floor.Id);
        return new StagePrepareResponse { StageId = floor.Id, Deck = request.Deck };
    }

    /// <summary>A battle counts for the season in which it began, even when that has ended meanwhile.</summary>
    private static StageClearResponse Clear(Call call, StageClearRequest request)
    {
        Player player = call.Player;
        BattleTicket ticket = Mode.Of(player).Win(request.StageId, Lineup.Of(request.Deck));
        TowerData floor = call.Tables.TowerRepository.GetOrThrow(ticket.StageId);
        BattleLog.CheckWin(request.InGameVerificationLog, ticket, HealthOn(call, floor), call.NowMs);
        var result = Logics.ChallengeTower.GetClearStageResult(call.Tables, floor.Id, ticket.UnitIds, request.InGameVerificationLog, ticket.Power);

        TowerState state = player.State<TowerState>();
        Stage? best = state.Floors.Find(won => won.StageId == floor.Id);
        List<int> rewards = [best == null ? floor.FirstRewardId : floor.RepeatRewardId];
        if (best == null) state.Floors.Add(best = RecordOf(floor));
        rewards.AddRange(Improve(best, floor, result));
        new TowerSeason(call, state.Season).NoteScore(player, state.Floors.Sum(won => won.MaxScore), isAtTop: floor.NextStageId == 0);

        Receipt receipt = player.Grant(TransactionReason.ChallengeTowerReward, rewards.SelectMany(id => Goods.OfReward(call.Tables, id)));
        player.Did(QuestObject.ChallengeTowerStageClear, 1, floor.Id);

        // This win alone: the client sets it beside the floor's best, which it knows.
        Stage latest = RecordOf(floor);
        Improve(latest, floor, result);
        return receipt.Into(new StageClearResponse { StageId = floor.Id, CurrentClearedStage = latest, Verified = true, TransactionId = request.TransactionId });
    }

    private static Stage RecordOf(TowerData floor) => new() { StageId = floor.Id, StageNum = floor.StageNum, NextStageId = floor.NextStageId };

    private static long HealthOn(Call call, TowerData floor) => TroopLimits.HealthOfMonsters(
        call.Tables, (floor.W1M1Unit, floor.W1M1Lv), (floor.W1M2Unit, floor.W1M2Lv), (floor.W1M3Unit, floor.W1M3Lv), (floor.W1M4Unit, floor.W1M4Lv), (floor.W1M5Unit, floor.W1M5Lv));

    /// <summary>Stars are collected over all wins of a floor, and the best score stays.</summary>
    /// <returns>The rewards of the stars that are new.</returns>
    private static List<int> Improve(Stage best, TowerData floor, Logics.ChallengeTower.ClearStageResult result)
    {
        List<int> rewards = [];
        if (result.Condition1Cleared && !best.Condition1Cleared) rewards.Add(floor.ConditionVictoryReward1);
        if (result.Condition2Cleared && !best.Condition2Cleared) rewards.Add(floor.ConditionVictoryReward2);
        if (result.Condition3Cleared && !best.Condition3Cleared) rewards.Add(floor.ConditionVictoryReward3);
        best.Condition1Cleared |= result.Condition1Cleared;
        best.Condition2Cleared |= result.Condition2Cleared;
        best.Condition3Cleared |= result.Condition3Cleared;
        best.MaxScore = Math.Max(best.MaxScore, result.Score);
        return rewards;
    }

    private static StageFailResponse Fail(Call call, StageFailRequest request) =>
        new() { StageId = Mode.Of(call.Player).Lose(request.StageId).StageId, Verified = true };

    private static ContinueStageResponse Continue(Call call, ContinueStageRequest request)
    {
        BattleTicket ticket = Mode.Of(call.Player).Continue(request.StageId);
        return new ContinueStageResponse { ContinueCount = ticket.ContinueCount, Consumes = ticket.ContinuePrice };
    }
}
