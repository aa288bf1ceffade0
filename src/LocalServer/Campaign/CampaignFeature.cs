using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Campaign;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Campaign;

/// <summary>The campaign: one stage after the other, each won once.</summary>
internal sealed class CampaignFeature : IFeature
{
    private static readonly BattleMode Mode = new(
        GameMode.Campaign, TransactionReason.CampaignPrepare, TransactionReason.CampaignContinue,
        QvErrorCode.ECC_CAMPAIGN_INVALID_DECK, QvErrorCode.ECC_CAMPAIGN_INSUFFICIENT_AP);

    public void Map(Routes routes)
    {
        routes.Map(CampaignApi.Decks, call => new DecksResponse { Decks = Mode.Of(call.Player).Decks.ConvertAll(deck => deck.As<Deck>()) });
        routes.Map(CampaignApi.UpdateDeck, UpdateDeck);
        routes.Map(CampaignApi.GetCurrentClearedStage, call => new StageResponse { CurrentClearedStage = Progress(call) });
        routes.Map(CampaignApi.PrepareStage, Prepare);
        routes.Map(CampaignApi.ClearStage, Clear);
        routes.Map(CampaignApi.FailStage, Fail);
        routes.Map(CampaignApi.ContinueStage, Continue);
    }

    private static DeckResponse UpdateDeck(Call call, DeckUpdateRequest request) =>
        new() { Deck = Mode.Of(call.Player).SaveDeck(Lineup.Of(request.Deck), request.HeroMetaIds).As<Deck>() };

    private static StagePrepareResponse Prepare(Call call, StagePrepareRequest request)
    {
        CampaignData? stage = CampaignProgress.Next(call.Player);
        Refusal.Unless(stage?.Id == request.StageId, QvErrorCode.ECC_CAMPAIGN_INVALID_STAGE, "Only the next stage can be played.");
        Battle battle = Mode.Of(call.Player);
        // Between the first entry and its battle a story is told. Whoever leaves the game in it begins the introduction again, and has paid.
        bool isPaid = call.Player.State<CampaignState>().ClearedStageId == 0 && battle.IsOpen(stage.Id);
        battle.Begin(stage.Id, Lineup.Of(request.Deck), request.HeroMetaIds, isPaid ? [] : [battle.Entry(stage.ApCost)]);
        if (!isPaid) call.Player.Did(QuestObject.CampaignStageEnter, 1, stage.Id);
        return new StagePrepareResponse { StageId = stage.Id, Deck = request.Deck };
    }

    private static StageClearResponse Clear(Call call, StageClearRequest request)
    {
        Player player = call.Player;
        BattleTicket ticket = Mode.Of(player).Win(request.StageId, Lineup.Of(request.Deck));
        CampaignData stage = call.Tables.CampaignRepository.GetOrThrow(ticket.StageId);
        bool isPossible = BattleLog.HadTimeToWin(ticket, TroopLimits.HealthOfLastWave(call.Tables, stage), call.NowMs);
        Refusal.Unless(isPossible, QvErrorCode.ECC_INVALID_STAGE_PROCESS, "No such troop wins that fast.");
        CampaignState state = player.State<CampaignState>();
        (state.ClearedStageId, state.ClearedAt) = (stage.Id, call.NowMs);
        FirstClearFeature.NoteWin(player, stage.Id);
        Receipt won = player.GrantReward(TransactionReason.CampaignClear, stage.ClearRewardId);

        player.Did(QuestObject.CampaignStageClear, 1, stage.Id);
        if (ticket.HelperId != 0) player.Did(QuestObject.CampaignClearWithHelper, 1, ticket.HelperId);
        if (CampaignProgress.Next(player)?.Chapter != stage.Chapter) player.Did(QuestObject.CampaignChapterClear, 1, stage.Chapter);
        return won.Into(new StageClearResponse
        {
            StageId = stage.Id,
            CurrentClearedStage = Progress(call),
            Verified = true,
            TransactionId = request.TransactionId,
        });
    }

    private static StageFailResponse Fail(Call call, StageFailRequest request) =>
        new() { StageId = Mode.Of(call.Player).Lose(request.StageId).StageId, Verified = true };

    private static ContinueStageResponse Continue(Call call, ContinueStageRequest request)
    {
        BattleTicket ticket = Mode.Of(call.Player).Continue(request.StageId);
        return new ContinueStageResponse { ContinueCount = ticket.ContinueCount, Consumes = ticket.ContinuePrice };
    }

    private static Stage? Progress(Call call) => CampaignProgress.Cleared(call.Player) is { } row
        ? new Stage { StageId = row.Id, StageNum = row.StageNum, NextStageId = CampaignProgress.Next(call.Player)?.Id ?? 0 }
        : null;
}
