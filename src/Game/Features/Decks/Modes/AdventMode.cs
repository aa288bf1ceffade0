using Game.Data;
using Game.Requests;
using Game.Shell;
using Game.Ui.Rows.Heroes;
using QvApiModels.Advent;
using Attack = Game.Data.AdventDataManager.AttackType;

namespace Game.Features.Decks.Modes;

/// <summary>A field of the parade, or its boss. Whoever fought the boss rests for a while.</summary>
public sealed class AdventMode : GameModeProcessor
{
    public override TimeSpan EndTime => Data.Advent.GetEndTime();

    private static AdventDataManager Advent => Data.Advent;

    public override bool IsReadyForBattle(out Action? fail)
    {
        bool hasHeroes = IsComplete(out fail) && !CurrentDeck.HeroIds.Exists(Advent.IsRaidLockedHero), isReady = hasHeroes && !Advent.IsRaidLockedHelper(CurrentDeck.HelperId);
        if (!isReady) fail = hasHeroes ? TellOfRestingHelper : TellOfMissingHeroes;
        return isReady;
    }

    public override void StartBattle(Action? fail)
    {
        if (Advent.CurrentAdventLobby is not { } lobby || Advent.AttType == Attack.None) return;
        var deck = ToDeck<Deck>();
        Advent.CurrentDeck = new AdventDeck(deck, CurrentDeck.HeroMetaIds);
        var (attack, stage) = (Advent.AttType, Advent.CurrentStageId);

        // Whoever leaves the game while the story is told has paid for nothing yet, and nobody rests.
        Advent.CheckAndPlayAdventStageStartStory(lobby.Id, lobby.SeasonId, attack, stage, attack == Attack.Raid ? PrepareRaid : PrepareField);

        void PrepareRaid() => Prepare(
            () => Network.Advent.PrepareRaidAsync(lobby.Id, stage, NetworkHandler.TransactionId, deck, _ => Enter(), LeaveStory),
            log => Network.Advent.ClientAdventRaidPrepareAsync(log, lobby.Id, lobby.SeasonId),
            deck.HelperId);

        void PrepareField() => Prepare(
            () => Network.Advent.PrepareFieldAsync(lobby.Id, stage, NetworkHandler.TransactionId, deck, _ => Enter(), LeaveStory),
            log => Network.Advent.ClientAdventFieldPrepareAsync(log, lobby.Id, lobby.SeasonId),
            deck.HelperId);

        void Enter()
        {
            // The parade may leave while somebody reads, and takes the troop's page along. Whoever is let in goes all the same.
            (Advent.AttType, Advent.CurrentStageId) = (attack, stage);
            GoIngame();
        }
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Advent.CurrentHelperId = helperId;
    }

    public override void PerformDeckHeroListItemData(DeckHeroItem.ItemData data)
    {
        if (Advent.AttType != Attack.Field) data.AdventLockEndTime = Advent.RaidLockedEndTimeHero(data.HeroId);
    }

    public override void OnBack() => (Advent.AttType, Advent.CurrentStageId) = (Attack.None, 0);

    /// <summary>Whoever fought the boss last time may still rest.</summary>
    protected override DeckAdapter GetFirstDeck() => Advent.AttType == Attack.Field ? base.GetFirstDeck() : new DeckAdapter();

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Advent.GetUserDecks());

    protected override void PerformEnemyDecks()
    {
        if (Advent.AttType == Attack.Raid && Advent.GetCurrentAdventBossRaid() is { } raid && Tables.AdventBossRepository.Get(raid.BossId) is { } boss)
            AddEnemyDeck(boss.MonsterId, raid.Level);
        if (Advent.AttType != Attack.Field || Tables.AdventFieldRepository.Get(Advent.CurrentStageId) is not { } field) return;
        foreach (var monster in Tables.AdventCustomRepository.Get(field.AdventId)?.GetLastWave(Advent.CurrentFieldMobLevel).Monsters ?? [])
            AddEnemyDeck(monster.TableId, monster.Level);
    }

    protected override void PerformStageEffectIds()
    {
        if (Advent.AttType == Attack.Raid && Advent.GetCurrentAdventBossRaid() is { } raid) AddStageEffectId(Tables.AdventBossRepository.Get(raid.BossId)?.StageEffect ?? 0);
        if (Advent.AttType == Attack.Field && Tables.AdventFieldRepository.Get(Advent.CurrentStageId) is { } field)
            AddStageEffectId(Tables.AdventCustomRepository.Get(field.AdventId)?.Data.StageEffect ?? 0);
        if (Advent.CurrentAdventLobby is { SelectOperationId: not 0 and var operation })
            AddStageEffectId(Tables.AdventOperationRepository.Get(operation)?.StageEffectId ?? 0);
    }

    private static void TellOfRestingHelper() => GameService.Instance.ToastManager.ShowSystemMsgStringId("ECA_ADVENT_RAID_ALREADY_USED_HELPER");
}
