using LocalServer.Guild.Decks;
using LocalServer.People;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.War;
using QvApiModels.Hero;

namespace LocalServer.Guild.Duels;

/// <summary>Friendly battles against the defences of guild mates. The client plays them alone; the server only keeps the decks.</summary>
internal sealed class DuelFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.GetDuelUsers, List);
        routes.Map(GuildApi.DuelAttackerDecks, call => new DuelDecksResponse { Decks = GuildDecks.AttacksOf(call.Player, DecksOf(call).DuelAttack) });
        routes.Map(GuildApi.DuelDefenderDecks, call => new DuelDecksResponse { Decks = GuildDecks.DefencesOf(call.Player, DecksOf(call).DuelDefence) });
        routes.Map(GuildApi.DuelUpdateAttackerDeck, KeepAttack);
        routes.Map(GuildApi.DuelUpdateDefenderDeck, KeepDefence);
    }

    private static GuildDuelResponse List(Call call)
    {
        Lodge guild = Lodges.Own(call);
        IEnumerable<Person> mates = guild.Members.Where(member => member.UserId != call.Player.Id).Select(member => call.People.Get(member.UserId));
        return new GuildDuelResponse { GuildId = guild.Id, DuelUsers = [.. mates.Select(mate => Describe(call, mate)).OrderByDescending(mate => mate.BattlePower)] };
    }

    private static GuildDuelUser Describe(Call call, Person person)
    {
        IReadOnlyList<HeroInventoryUnitWithCostume> defence = GuildDecks.DefenceOf(call, person, decks => decks.DuelDefence);
        return new GuildDuelUser
        {
            UserId = person.UserId,
            NickName = person.Nickname,
            ThumbnailMetaId = person.Account.ThumbnailId,
            FlagMetaId = person.Account.FlagId,
            FrameMetaId = person.Account.FrameId,
            TitleMetaId = person.Account.TitleId,
            BattlePower = defence.Sum(hero => hero.BattlePower),
            Fates = [.. person.FateLevels],
            CostumedHeroes = [.. defence],
        };
    }

    private static DuelUpdateDecksResponse KeepAttack(Call call, DuelDeckUpdateRequest request) =>
        new() { Deck = GuildDecks.Keep(call.Player, DecksOf(call).DuelAttack, request.Deck, QvErrorCode.ECG_GUILD_DUEL_INVALID_DECK) };

    private static DuelUpdateDecksResponse KeepDefence(Call call, WarDefenderDeckUpdateRequest request) =>
        new() { Deck = GuildDecks.Keep(call.Player, DecksOf(call).DuelDefence, request.Deck, QvErrorCode.ECG_GUILD_DUEL_INVALID_DECK, request.HeroMetaIds) };

    private static GuildDecks DecksOf(Call call) => call.Player.State<GuildDecks>();
}
