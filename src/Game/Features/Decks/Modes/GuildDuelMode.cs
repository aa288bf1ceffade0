using Game.Data;
using Game.Shell;
using QvApiModels.Guild;
using QvSdk;

namespace Game.Features.Decks.Modes;

/// <summary>A friendly duel with a member of the guild on a field of one's choice, or the own troop that waits there.</summary>
public sealed class GuildDuelMode : GameModeProcessor
{
    private static GuildDataManager Guild => Data.Guild;

    public override bool IsReadyForBattle(out Action? fail) => IsComplete(out fail);

    /// <summary>The server keeps the troop, and nothing else is at stake.</summary>
    public override void StartBattle(Action? fail)
    {
        if (!NetworkUtil.CreateApiValidate(CurrentDeck.HeroMetaIds, Data.Hero.GetHeroInventoryUnitMetaId)) return;
        var deck = ToDeck<Deck>();
        Network.Guild.UpdateDuelAttackerDeckAsync(deck, answer =>
        {
            if (answer == null) return;
            Guild.SetDuelUpdateAttackerDeckResponse(answer);
            (Guild.DuelMyIngamePower, Guild.DuelOpponentIngamePower) = (GetCurrentDeckHeroPower(), OpponentHeroDeck?.Power ?? 0);
            GoIngame();
        });
    }

    public override void PerformOpponentHeroDeck()
    {
        if (Guild.SelectGuildDuelUser is not { } opponent) return;
        OpponentHeroDeck = new OpponentHeroDeck(
            opponent.NickName ?? "", opponent.ThumbnailMetaId, opponent.FrameMetaId, (int)Math.Min(opponent.BattlePower, int.MaxValue),
            GetOpponentHeroes(opponent.CostumedHeroes, Guild.GetDuelFateBuff(opponent.UserId)));
    }

    public override void UpdateDefenderDeck(Action done)
    {
        var deck = ToDeck<Deck>();
        Network.Guild.UpdateDuelDefenderDeckAsync(deck, CurrentDeck.HeroMetaIds, answer =>
        {
            if (answer == null) return;
            GameService.Instance.ToastManager.ShowSystemMsgStringId("Guild_duel_Defense_Team_Setup_Complete");
            done();
        });
    }

    public override void UpdateStatInfo()
    {
        foreach (var hero in OpponentHeroDeck?.Heroes ?? []) hero.UnitInfo.UpdateFieldUnitStatData();
    }

    protected override void PerformUsedDecksResponse() => AddUsedDecks(Guild.GetDuelDeck());
}
