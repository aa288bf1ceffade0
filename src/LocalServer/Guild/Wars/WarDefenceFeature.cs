using LocalServer.Guild.Decks;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.War;

namespace LocalServer.Guild.Wars;

/// <summary>A player's defence in the war, and the heroes that a war keeps from being reset.</summary>
internal sealed class WarDefenceFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.DefenderDecks, List);
        routes.Map(GuildApi.UpdateDefenderDeck, Keep);
        routes.Map(GuildApi.UnAvailableHeroResetList, call => HeroesAtWar(call.Player));
        routes.HeroResetVetoes.Add(Veto);
    }

    private static WarDefenderDecksResponse List(Call call) =>
        new() { Decks = GuildDecks.DefencesOf(call.Player, call.Player.State<GuildDecks>().WarDefence) };

    private static WarDefenderDeckResponse Keep(Call call, WarDefenderDeckUpdateRequest request)
    {
        Player player = call.Player;
        GuildWar? war = GuildWar.Current(call, Lodges.Own(call));
        int place = war is { Match.IsOver: false } ? war.Match.Home.Fighters.FindIndex(fighter => fighter.UserId == player.Id) : -1;
        Refusal.If(place >= 0 && call.NowMs >= war!.Schedule.Start, QvErrorCode.ECG_GUILD_WAR_CANNOT_UPDATE_DECK);

        Deck deck = GuildDecks.Keep(player, player.State<GuildDecks>().WarDefence, request.Deck, QvErrorCode.ECG_GUILD_WAR_ATTEND_HERO_NOT_FOUND, request.HeroMetaIds);
        if (place >= 0) war!.Match.Home.Fighters[place] = call.World<WarLineups>(war.Match.Home.GuildId).Post(call, Population.Of(player));
        return new WarDefenderDeckResponse { Deck = deck };
    }

    /// <summary>
    /// Else one set of levels could fight again in other heroes. Those who defend only because the player has posted nobody are free, and whoever has
    /// attacked is free again once the player has no attack left.
    /// </summary>
    private static UnAvailableHeroResetList HeroesAtWar(Player player)
    {
        GuildWar? war = Lodges.OfUser(player.Call, player.Id) is { } guild ? GuildWar.CatchUp(player.Call, guild) : null;
        WarFighter? own = war is { Match.IsOver: false } ? war.Match.Home.Find(player.Id) : null;
        return new UnAvailableHeroResetList
        {
            AttackHeroIds = own != null && war!.AttacksOf(own) < war.Rules.AllAttacks ? own.UsedHeroes : [],
            DefenderHeroIds = own != null && player.State<GuildDecks>().WarDefence is [var posted, ..] ? posted.HeroIds : [],
        };
    }

    private static int Veto(Player player, long slotId)
    {
        UnAvailableHeroResetList busy = HeroesAtWar(player);
        return busy.AttackHeroIds!.Contains(slotId) || busy.DefenderHeroIds!.Contains(slotId) ? QvErrorCode.ECH_HERO_RESET_FAIL_GUILD_WAR_USED : 0;
    }
}
