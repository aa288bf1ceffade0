using LocalServer.Guild.Decks;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.War;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Guild.Wars;

/// <summary>The way into a war battle: looking at a foe, holding them while a deck is chosen, and spending the attack.</summary>
internal sealed class WarAttackFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetStatus, Status);
        routes.Map(GuildApi.AttackerDecks, Hold);
        routes.Map(GuildApi.AttackerReturn, Release);
        routes.Map(GuildApi.PrepareWarBattle, Prepare);
    }

    private static WarOpponentStatusResponse Status(Call call)
    {
        GuildWar war = WarFeature.Own(call);
        WarMemberState defender = WarRecords.Member(call, war, Foe(war, call.Query<long>("opponentUserId")));
        return new WarOpponentStatusResponse { MemberState = defender.MemberState, Response = WarRecords.Field(call, war) };
    }

    private static WarAttackerDecksResponse Hold(Call call)
    {
        GuildWar war = WarFeature.Own(call);
        WarFighter attacker = Attacker(call, war), defender = Foe(war, call.Query<long>("defenceUserId"));
        DemandAttack(call, war, attacker);
        if (IsFreeFor(war, attacker, defender)) war.Hold(attacker, defender);
        return new WarAttackerDecksResponse
        {
            Decks = GuildDecks.AttacksOf(call.Player, call.Player.State<GuildDecks>().WarAttack),
            UsedHeroes = attacker.UsedHeroes,
            Opponent = WarRecords.Member(call, war, defender),

            // A resting defender is held by nobody, but the client takes 0 for free.
            LockId = defender.RegenAt != 0 ? defender.UserId : war.HolderOf(defender),
        };
    }

    /// <summary>The client also sends this on its way into the battle, so it ends only a hold, and only the player's own.</summary>
    private static bool Release(Call call)
    {
        long defenderId = call.Query<long>("defenceUserId");
        GuildWar? war = WarFeature.FindLatest(call);
        if (war?.Match.Away.Find(defenderId)?.HeldBy != call.Player.Id) return false;
        war.Release(call.Player.Id);
        return true;
    }

    private static BattlePrepareResponse Prepare(Call call, BattlePrepareRequest request)
    {
        GuildWar war = WarFeature.Own(call);
        WarFighter attacker = Attacker(call, war), defender = Foe(war, request.DefenceUserId);
        Deck deck = GuildDecks.Keep(call.Player, call.Player.State<GuildDecks>().WarAttack, request.AttackDeck, QvErrorCode.ECG_GUILD_WAR_ATTEND_HERO_NOT_FOUND);
        WarMatch.Battle? running = war.Match.Battles.Find(battle => !battle.IsOver && battle.AttackerId == attacker.UserId);
        bool isRepeat = running is { Turn: 0 } && running.DefenderId == defender.UserId && attacker.UsedHeroes.TakeLast(deck.HeroIds!.Count).SequenceEqual(deck.HeroIds);
        if (!isRepeat)
        {
            DemandAttack(call, war, attacker);
            Refusal.If(deck.HeroIds!.Intersect(attacker.UsedHeroes).Any(), QvErrorCode.ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_ALREADY_USED_HERO);

            // The client that played an earlier battle is gone.
            if (running != null) war.End(running, call.NowMs);
            if (IsFreeFor(war, attacker, defender)) Begin(call, war, attacker, defender, deck);
        }

        return new BattlePrepareResponse
        {
            OpponentUserId = defender.UserId,
            Deck = deck,
            AttackCount = war.AttacksOf(attacker),
            AttackMaxCount = war.Rules.AttacksAllowed(war.Schedule, call.NowMs),
            Opponent = WarRecords.Member(call, war, defender),
            LockId = war.HolderOf(defender),
        };
    }

    private static void Begin(Call call, GuildWar war, WarFighter attacker, WarFighter defender, Deck deck)
    {
        war.Begin(attacker, defender, deck.HeroIds!.Sum(slotId => call.Player.Heroes.Get(slotId).BattlePower), call.NowMs + war.Rules.BattleTime);
        attacker.UsedHeroes.AddRange(deck.HeroIds!);
        call.Player.State<GuildSeat>().LastWarFoe = defender.UserId;
        call.Player.Did(QuestObject.GuildWarParticipation);
    }

    private static void DemandAttack(Call call, GuildWar war, WarFighter attacker)
    {
        Refusal.If(call.NowMs < war.Schedule.Start || call.NowMs >= war.Schedule.LastEntry, QvErrorCode.ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_TIME_LIMITATION);
        Refusal.If(war.AttacksOf(attacker) >= war.Rules.AttacksAllowed(war.Schedule, call.NowMs), QvErrorCode.ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_COUNT_LIMITATION);
    }

    private static bool IsFreeFor(GuildWar war, WarFighter attacker, WarFighter defender) =>
        war.StateOf(defender) == MemberState.None || defender.HeldBy == attacker.UserId;

    private static WarFighter Attacker(Call call, GuildWar war) =>
        war.Match.Home.Find(call.Player.Id) ?? throw new Refusal(QvErrorCode.ECG_GUILD_WAR_BATTLE_USER_NOT_FOUND);

    private static WarFighter Foe(GuildWar war, long userId) =>
        war.Match.Away.Find(userId) ?? throw new Refusal(QvErrorCode.ECG_GUILD_WAR_BATTLE_UPDATE_DEFENCE_USER_NOT_FOUND);
}
