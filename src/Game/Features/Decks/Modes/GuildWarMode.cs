using Game.Data;
using Game.Shell;
using Game.Ui.Rows.Heroes;
using QvApiModels.Guild;
using QvApiModels.Guild.War;

namespace Game.Features.Decks.Modes;

/// <summary>The guild war: an attack on a member of the other guild, whom one holds for that long, or the own troop that defends.</summary>
public sealed class GuildWarMode : GameModeProcessor
{
    public override TimeSpan EndTime => Guild.GetWarDeckSetupEndTimeMs();

    private static GuildDataManager Guild => Data.Guild;

    private static bool IsAttack => Guild.DeckSetupMode == GuildDataManager.WarDeckSetupMode.DeckSetupMode;

    public override bool IsReadyForBattle(out Action? fail)
    {
        if (!IsComplete(out fail)) return false;
        if (CurrentDeck.HeroIds.Exists(Guild.IsWarAlreadyUsedHero))
        {
            fail = TellOfMissingHeroes;
            return false;
        }

        if (Guild.WarBattleFieldResponse is not { } field) return false;
        if (field.AttackCount < field.AttackMaxCount) return true;
        fail = Guild.TellOfNoAttacks;
        return false;
    }

    public override void StartBattle(Action? fail)
    {
        var (opponent, war) = (Guild.WarCurrentOpponentUserId, Guild.WarResponse);
        var deck = ToDeck<Deck>();
        Guild.WarCurrentDeck = new WarAttackerDeckUpdateRequest { OpponentUserId = opponent, Deck = deck, HeroMetaIds = CurrentDeck.HeroMetaIds };
        Prepare(
            () => Network.Guild.PrepareWarBattleAsync(opponent, deck, answer => OnResPrepare(answer, fail)),
            log => Network.Guild.ClientGuildWarPrepareAsync(
                log, Guild.Guild?.GuildId ?? 0, war?.PlayerWarGuildInfo?.AttackCount ?? 0, opponent, war?.OpponentWarGuildInfo?.GuildId ?? 0, Guild.WarCurrentOpponentPowerRank));
    }

    public override void PerformOpponentHeroDeck()
    {
        if (Guild.GetWarOpponentMemberState() is not { } opponent) return;
        OpponentHeroDeck = new OpponentHeroDeck(
            opponent.NickName ?? "", opponent.ThumbnailMetaId, opponent.FrameMetaId, opponent.Power,
            GetOpponentHeroes(opponent.Heroes, Guild.GetFateBuffAsync(opponent.UserId), static hero => hero is WarMemberStateUnit { CurrentHp: < 1 }));
    }

    public override void UpdateDefenderDeck(Action done)
    {
        var deck = ToDeck<Deck>();
        Network.Guild.WarUpdateDefenderDeckAsync(deck, CurrentDeck.HeroMetaIds, _ =>
        {
            GameService.Instance.ToastManager.ShowSystemMsgStringId("Guild_War_Defense_Team_Setup_Complete_Toast");
            done();
        });
    }

    public override void PerformDeckHeroListItemData(DeckHeroItem.ItemData data) => data.IsGuildWarAlreadyUsed = IsAttack && Guild.IsWarAlreadyUsedHero(data.HeroId);

    /// <summary>Others may attack the opponent now.</summary>
    public override void OnBack()
    {
        if (IsAttack) Network.Guild.AttackerReturnAsync(Guild.WarCurrentOpponentUserId);
    }

    /// <summary>Heroes attack once in a war. The helper comes along again.</summary>
    protected override DeckAdapter GetFirstDeck() => IsAttack ? new DeckAdapter { HelperId = base.GetFirstDeck().HelperId } : base.GetFirstDeck();

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Guild.GetWarDecks());

    private void OnResPrepare(BattlePrepareResponse answer, Action? fail)
    {
        Guild.SetCurrentWarOpponentInfo(answer.Opponent);
        if (answer.LockId > 0 && answer.LockId == Data.User.UserId)
        {
            (Guild.WarMyIngamePower, Guild.WarOpponentIngamePower) = (GetCurrentDeckHeroPower(), OpponentHeroDeck?.Power ?? 0);
            GoIngame();
            return;
        }

        if (answer.Opponent is { } opponent) GuildDataManager.WarMemberStateToastMessage(opponent.MemberState);
        fail?.Invoke();
    }
}
