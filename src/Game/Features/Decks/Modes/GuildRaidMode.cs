using Game.Data;
using Game.Shell;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;

namespace Game.Features.Decks.Modes;

/// <summary>The boss against whom the whole guild fights.</summary>
public sealed class GuildRaidMode : GameModeProcessor
{
    public override TimeSpan EndTime => Guild.GetRaidUserResultTime();

    private static GuildDataManager Guild => Data.Guild;

    public override bool IsReadyForBattle(out Action? fail) => IsComplete(out fail);

    public override void StartBattle(Action? fail)
    {
        var deck = ToDeck<Deck>();
        int boss = Guild.CurrentRaidBossListId;
        Guild.RaidCurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = CurrentDeck.HeroMetaIds };
        Prepare(
            () => Network.Guild.PrepareRaidAsync(boss, Guild.CurrentRaidMonsterId, deck, static answer =>
            {
                Guild.SetRaidBoss(answer.GuildRaidBoss);
                GameService.Instance.PlatformService.AppEventGuildRaid(answer.ChallengeCount);
                GoIngameAndCount();
            }),
            log => Network.Guild.ClientGuildRaidPrepareAsync(log, Guild.Guild?.GuildId ?? 0, Guild.RaidResponse?.AttackCount ?? 0, boss),
            CurrentDeck.HelperId);
    }

    public override void SetCurrentDeckHelper(int helperId)
    {
        base.SetCurrentDeckHelper(helperId);
        Guild.RaidCurrentHelperId = helperId;
    }

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Guild.RaidUsedDecksResponse?.Decks);

    protected override void PerformEnemyDecks()
    {
        if (Guild.RaidResponse?.Raid is { } raid && Tables.GuildRaidBossRepository.GetData(raid.RaidBossId, raid.MonsterId) is { } boss)
            AddEnemyDeck(boss.MonsterId, raid.MonsterLevel);
    }
}
